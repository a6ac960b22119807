import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { YES } from '../../store/registration'
import { asks, asksFor, asksGrossAlone, canEdit, works } from './inquiry'

type Corrections = Partial<Record<string, string>>

const bit = (answer: number) => (answer === YES ? '1' : '0')

/** What the scanned card and the civil registry tell. */
export function fromCard({ cspdInfo: person, backIdText }: UpdateKycFlowForm): Corrections {
  if (!person) return {}
  const scanned = {
    FirstNameEn: person.FirstNameEn,
    SecondNameEn: person.SecondNameEn,
    ThirdNameEn: person.ThirdNameEn,
    LastNameEn: person.FamilyNameEn,
    FirstNameAr: person.FirstNameAr,
    SecondNameAr: person.SecondNameAr,
    ThirdNameAr: person.ThirdNameAr,
    LastNameAr: person.FamilyNameAr,
    PersonalNumber: person.PersonalNumber,
    MotherName: person.MotherName,
    dateOfBirth: person.DateOfBirth,
    idExpiryDate: person.IDExpiryDate,
    idenCard: person.IDNumber,
    gender: person.Gender,
    NationalNumber: backIdText?.NationalNumber,
  }
  return Object.fromEntries(Object.entries(scanned).filter(([, value]) => value))
}

function ofIdentity(update: UpdateKycFlowForm): Corrections {
  const { identity, permanentCountry, paths } = update
  // The server may require data for which there is no field. They keep their value.
  const typed = Object.entries(identity).filter(
    ([name, value]) => canEdit(update, name) && (value || !asks(update, name)),
  )
  return {
    ...Object.fromEntries(typed),
    ...fromCard(update),
    ...(permanentCountry && { Perm_AddressCountry: permanentCountry }),
    ...(paths.OtherDoc_IMGFRNT_PATH && { OtherDoc_IMGFRNT_PATH: paths.OtherDoc_IMGFRNT_PATH }),
  }
}

const ofAddress = ({ customerAddress: address }: UpdateKycFlowForm): Corrections => ({
  Address_Country: address.country,
  Address_City: address.city,
  Address_Street: address.street,
  Address_Building_Num: address.buildingNumber,
  Address_Apartment_Number: address.apartmentNumber,
})

function ofIncome(update: UpdateKycFlowForm): Corrections {
  const { workInfo: work, workAddress: address, incomeInfo: income } = update
  if (asksGrossAlone(update)) return { GrossMonthlyIncome: income.grossIncome }
  if (work.isWorking !== YES)
    return {
      IsWork: '0',
      workNature: 'UNEMPLOYED',
      jobTitle: 'UNEMPLOYED',
      CompanyName: '',
      Work_AddressCountry: '',
      Work_AddressCity: '',
      Work_AddressStreet: '',
      Work_AddressBuilding_Num: '',
      IsCorpOwnerOrPartner: '0',
      CorpOwnerOrPartnerName: '',
      SourceOfIncome: work.incomeSource,
      GrossMonthlyIncome: work.grossIncome,
      HasOtherIncome: '0',
    }
  return {
    IsWork: '1',
    workNature: work.workNature?.id,
    jobTitle: work.jobTitle,
    CompanyName: work.companyName,
    Work_AddressCountry: address.country,
    Work_AddressCity: address.city,
    Work_AddressStreet: address.street,
    Work_AddressBuilding_Num: address.buildingNumber,
    IsCorpOwnerOrPartner: bit(work.isOwner),
    CorpOwnerOrPartnerName: work.isOwner === YES ? work.CorpOwnerOrPartnerName : '0',
    GrossMonthlyIncome: income.grossIncome,
    HasOtherIncome: bit(income.hasOtherIncome),
    OtherIncomeSource: income.hasOtherIncome === YES ? income.sourceIncome : '0',
  }
}

function ofMore(update: UpdateKycFlowForm): Corrections {
  const { additionalInfo: more, placeOfBirth, otherNationality, PEPDesc } = update
  return {
    ...(asks(update, 'purposeOfUseRudaza') && { purposeOfUseRudaza: more.usingPurpose?.name }),
    ...(asks(update, 'PlaceOfBirth') && { PlaceOfBirth: placeOfBirth?.id }),
    ...(asks(update, 'OtherNationality') && { OtherNationality: otherNationality?.id ?? '' }),
    ...(asks(update, 'PEP') && { PEP: bit(more.hasPolitical) }),
    ...(asks(update, 'PEP', 'PEPDesc') && { PEPDesc: PEPDesc || '0' }),
  }
}

/** Reads the holder's record as it is after the update, by the server's field names. */
export function recordOf(update: UpdateKycFlowForm) {
  const { FieldDate = [] } = update.inquiry ?? {}
  const record: Corrections = {
    ...Object.fromEntries(FieldDate.map(({ FeildName, Value }) => [FeildName, Value]).reverse()),
    IsWork: works(update),
    ...ofIdentity(update),
    ...(asksFor(update, 'AddressInformation') && ofAddress(update)),
    ...(asksFor(update, 'IncomeInformation') && ofIncome(update)),
    ...ofMore(update),
  }
  return (name: string) => record[name] ?? ''
}
