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

/** The value in the holder's record. */
export const held = (update: Asked, name: string) => fieldOf(update, name)?.Value ?? ''

/** Whether the server requires a new value for one of these fields. */
export const asks = (update: Asked, ...names: string[]) =>
  names.some((name) => fieldOf(update, name)?.RequiresUpdate === '1')

export const asksFor = (update: Asked, section: Section) => asks(update, ...sections[section])

const isName = (name: string) => /^(First|Second|Third|Last)Name(Ar|En)$/.test(name)

/** Fields that the holder can't edit, even if the server requires them. They come from the documents. */
const fixed = ['Nationality', 'IsResidence', 'IDType', 'NationalNumber', 'idenCard']

/**
 * Whether the holder can edit a field: the server requires it, or it is part of a name marked "3" and
 * another field of its page is required.
 */
export const canEdit = (update: Asked, name: string) =>
  !fixed.includes(name) &&
  (asks(update, name) ||
    (isName(name) &&
      fieldOf(update, name)?.RequiresUpdate === '3' &&
      asksFor(update, 'IDInformation')))

/** Whether the server requires any update. `AccountInformation` is left out: the holder can't edit it. */
export const isUpdateDue = (update: Asked) =>
  (['IDInformation', 'AddressInformation', 'IncomeInformation', 'MoreAboutYou'] as const).some(
    (section) => asksFor(update, section),
  )

/** The server writes yes as "1", "true" or "True". */
export const isYes = (value: string) => ['1', 'true'].includes(value.trim().toLowerCase())

export const isJordanian = (update: Asked) => held(update, 'Nationality') === 'Jordan'

/** For pages that only show the record. The update itself uses `works`. */
export const isShownWorking = (update: Asked) => held(update, 'IsWorking') === 'True'

/** "1" if the holder works, "0" if not, "" if unknown. The server stores this in one of two fields. */
export function works(update: Asked) {
  const answer = held(update, 'IsWork') || held(update, 'IsWorking')
  return answer && (isYes(answer) ? '1' : '0')
}

/** Whether the gross income is the only part of the income that the server requires. */
export const asksGrossAlone = (update: Asked) =>
  asks(update, 'GrossMonthlyIncome') &&
  !asks(update, ...sections.IncomeInformation.filter((name) => name !== 'GrossMonthlyIncome'))

/** The initial draft of an update: fields that the server requires are empty, others have their value. */
export function initialUpdate(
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
