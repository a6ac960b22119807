import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import { JORDAN } from '../Registration/asked/papers'
import { recordOf } from './corrections'
import { asks, isJordanian } from './inquiry'

type Source = (record: (name: string) => string, update: UpdateKycFlowForm) => string

const of =
  (name: string): Source =>
  (record) =>
    record(name)
const always =
  (text: string): Source =>
  () =>
    text
const empty = always('')
const path =
  (name: keyof UpdateKycFlowForm['paths']): Source =>
  (_, { paths }) =>
    paths[name]
/** One source for holders who work, another for those who don't. */
const whenWorking =
  (yes: Source, no: Source): Source =>
  (record, update) =>
    (record('IsWork') === '1' ? yes : no)(record, update)

/** The members of the request in the server's order, each with its source. */
const members = {
  coimagepath: path('SelfiVideo'),
  dateOfBirth: of('dateOfBirth'),
  DocumentExpiry: of('idExpiryDate'),
  // Foreigners have a passport number instead of a card's.
  documentNumber: (record, update) =>
    (!isJordanian(update) && record('PassportNumber')) || record('idenCard'),
  firstNameAR: of('FirstNameAr'),
  firstNameEN: of('FirstNameEn'),
  gender: of('gender'),
  HasBankAccount: always('false'),
  idimagepath: path('frontIdImage'),
  jobTitle: of('jobTitle'),
  lastNameAR: of('LastNameAr'),
  lastNameEN: of('LastNameEn'),
  nationalNumber: of('NationalNumber'),
  natureOfWork: of('workNature'),
  otherTelNumber: empty,
  PEPDesc: of('PEPDesc'),
  pep: of('PEP'),
  passportNumber: empty,
  PlaceOfBirth: of('PlaceOfBirth'),
  reasonOfResidancy: empty,
  requestNum: (_, { inquiry }) => inquiry?.RequestNum ?? '',
  Residancy: always('JOR'),
  secondNameAR: of('SecondNameAr'),
  secondNameEN: of('SecondNameEn'),
  thirdNameAR: of('ThirdNameAr'),
  thirdNameEN: of('ThirdNameEn'),
  addressCity: empty,
  addressStreet: empty,
  email: empty,
  purpousOfVQ: of('purposeOfUseRudaza'),
  purpousofvqOther: empty,
  work_adress: empty,
  work_adressCity: empty,
  address_Apartment_Number: of('Address_Apartment_Number'),
  address_Building_Num: of('Address_Building_Num'),
  address_city: of('Address_City'),
  address_Country: of('Address_Country'),
  address_street: of('Address_Street'),
  annualIncome: empty,
  corpOwnerOrPartnerName: of('CorpOwnerOrPartnerName'),
  grossMonthlyIncome: of('GrossMonthlyIncome'),
  SourceOfIncome: whenWorking(always('working'), of('SourceOfIncome')),
  hasOtherIncome: of('HasOtherIncome'),
  isCorpOwnerOrPartner: of('IsCorpOwnerOrPartner'),
  militaryID: empty,
  motherName: of('MotherName'),
  // The kind of the additional document. Its photo follows.
  otherDoc_IMGBK_PATH: (_, { additionalDocs }) => additionalDocs?.id ?? '',
  otherDoc_IMGFRNT_PATH: of('OtherDoc_IMGFRNT_PATH'),
  otherIncomeSource: whenWorking(of('OtherIncomeSource'), always('N/A')),
  otherNationality: (record) =>
    record('OtherNationality') === 'false' ? '' : record('OtherNationality'),
  perm_AddressApartment_Number: empty,
  perm_AddressBuilding_Num: empty,
  perm_AddressCity: empty,
  perm_AddressCountry: of('Perm_AddressCountry'),
  perm_AddressStreet: empty,
  personalNumber: of('PersonalNumber'),
  walletPurposesList: empty,
  work_AddressApartment_Number: empty,
  work_AddressBuilding_Num: of('Work_AddressBuilding_Num'),
  work_AddressCity: of('Work_AddressCity'),
  work_AddressCountry: (record) => {
    // The server has no answer about work yet.
    if (!record('IsWork') && record('IsResidence')) return JORDAN
    return record('IsWork') === '0' ? '' : record('Work_AddressCountry')
  },
  work_AddressStreet: of('Work_AddressStreet'),
  extraDoc: (_, update) => (asks(update, 'ExtraDocument') ? JSON.stringify(update.extraPaths) : ''),
  companyName: of('CompanyName'),
  languageID: always('1'),
  IsWork: (record) => record('IsWork') || '0',
} satisfies Record<string, Source>

export type KycUpdateRequest = Record<keyof typeof members, string>

export function requestOf(update: UpdateKycFlowForm) {
  const record = recordOf(update)
  return Object.fromEntries(
    Object.entries<Source>(members).map(([name, source]) => [name, source(record, update)]),
  ) as KycUpdateRequest
}
