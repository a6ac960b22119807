import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { fillUpdateKycFlowForm, UNANSWERED, type UpdateKycFlowForm } from '../../store/kycUpdate'
import type { LookupOption } from '../../store/RegistrationLookupsAPI'
import { NO, YES } from '../../store/registration'

type Asked = Pick<UpdateKycFlowForm, 'inquiry'>

/** The fields of the holder's record, by the pages that ask for them. */
const sections = {
  AccountInformation: ['WalletNumber', 'RegistrationDate'],
  IDInformation: [
    ...['RESIDANCY', 'IsResidence', 'Nationality', 'IDType', 'IDTypeCode', 'Perm_AddressCountry'],
    ...['FirstNameAr', 'SecondNameAr', 'ThirdNameAr', 'LastNameAr'],
    ...['FirstNameEn', 'SecondNameEn', 'ThirdNameEn', 'LastNameEn'],
    ...['gender', 'dateOfBirth', 'MotherName', 'PassportNumber', 'NationalNumber'],
    ...['PersonalNumber', 'idExpiryDate', 'idenCard', 'FrontImage_IMGFRNT_PATH'],
    ...['AddionalDocument', 'AddionalDocumentName', 'OtherDoc_IMGBK_PATH'],
    ...['OtherDoc_IMGFRNT_PATH', 'UPLOADIDIMAGE', 'TAKESELFI'],
  ],
  AddressInformation: [
    ...['Address_Country', 'Address_City', 'Address_Street', 'Address_Building_Num'],
    'Address_Apartment_Number',
  ],
  IncomeInformation: [
    ...['jobTitle', 'SourceOfIncome', 'workNature', 'IsWork', 'IsWorking', 'CompanyName'],
    ...['Work_AddressCity', 'Work_AddressStreet', 'Work_AddressBuilding_Num'],
    ...['Work_AddressCountry', 'IsCorpOwnerOrPartner', 'CorpOwnerOrPartnerName'],
    ...['GrossMonthlyIncome', 'HasOtherIncome', 'OtherIncomeSource'],
  ],
  MoreAboutYou: [
    ...['OtherNationality', 'PlaceOfBirth', 'purposeOfUseRudaza', 'PEP', 'PEPDesc'],
    ...['ExtraDocument', 'ExtraDoc'],
  ],
}
export type Section = keyof typeof sections

const fieldOf = ({ inquiry }: Asked, name: string) =>
  inquiry?.FieldDate.find(({ FeildName }) => FeildName === name)

/** What the server holds. */
export const held = (update: Asked, name: string) => fieldOf(update, name)?.Value ?? ''

/** Whether the holder must answer one of these anew. */
export const asks = (update: Asked, ...names: string[]) =>
  names.some((name) => fieldOf(update, name)?.RequiresUpdate === '1')

export const asksFor = (update: Asked, section: Section) => asks(update, ...sections[section])

const isName = (name: string) => /^(First|Second|Third|Last)Name(Ar|En)$/.test(name)

/** What no holder can answer, also where the server asks for it: papers tell it, or nobody does. */
const fixed = ['Nationality', 'IsResidence', 'IDType', 'NationalNumber', 'idenCard']

/** What may be answered: beside all that is asked for a name marked "3", on a page that is asked for. */
export const isOpen = (update: Asked, name: string) =>
  !fixed.includes(name) &&
  (asks(update, name) ||
    (isName(name) &&
      fieldOf(update, name)?.RequiresUpdate === '3' &&
      asksFor(update, 'IDInformation')))

/** An account has nothing that its holder could answer. */
export const isUpdateDue = (update: Asked) =>
  (['IDInformation', 'AddressInformation', 'IncomeInformation', 'MoreAboutYou'] as const).some(
    (section) => asksFor(update, section),
  )

/** Yes, in all the ways in which the server writes it. */
export const isYes = (value: string) => ['1', 'true'].includes(value.trim().toLowerCase())

export const isJordanian = (update: Asked) => held(update, 'Nationality') === 'Jordan'

/** What pages show that ask for nothing. The update itself goes by `works`. */
export const isShownWorking = (update: Asked) => held(update, 'IsWorking') === 'True'

/** "1" for who works, "0" for who doesn't, or nothing. The server has it in two fields. */
export function works(update: Asked) {
  const answer = held(update, 'IsWork') || held(update, 'IsWorking')
  return answer && (isYes(answer) ? '1' : '0')
}

/** A new gross income alone leaves the rest of the income as it is. */
export const asksGrossAlone = (update: Asked) =>
  asks(update, 'GrossMonthlyIncome') &&
  !asks(update, ...sections.IncomeInformation.filter((name) => name !== 'GrossMonthlyIncome'))

/** The form as an update begins: what is to be corrected stands there, what is asked anew is empty. */
export function beginningOf(
  inquiry: RequiredFieldsKYC,
  nationality: LookupOption | null,
): UpdateKycFlowForm {
  const update = { ...fillUpdateKycFlowForm.empty, inquiry }
  const names = Object.keys(update.identity) as (keyof typeof update.identity)[]
  const identity = names.map((name) => [name, asks(update, name) ? '' : held(update, name)])
  const code = held(update, 'IDTypeCode')
  const answerTo = (name: string) =>
    asks(update, name) ? UNANSWERED : isYes(held(update, name)) ? YES : NO
  return {
    ...update,
    nationality,
    isResidance: isYes(held(update, 'IsResidence')) ? '1' : '0',
    idType: nationality && { id: code, name: held(update, 'IDType'), nameAr: '' },
    identity: Object.fromEntries(identity) as typeof update.identity,
    additionalInfo: { ...update.additionalInfo, hasPolitical: answerTo('PEP') },
  }
}
