import { t, type TextKey } from '../../i18n'
import { genderText } from '../../shared/genders'
import type { UpdateKycFlowForm } from '../../store/kycUpdate'
import type { lookups } from '../../store/RegistrationLookupsAPI'
import { idTypeText } from './documentKinds'
import { asks, asksFor, isJordanian, isShownWorking, isYes, type Section } from './inquiry'

type ListName = Exclude<keyof typeof lookups, 'idTypes'>

/** Reads a field of the record by the server's name. */
type FieldOf = (name: string) => string

type Row = {
  title: TextKey
  /** The server's names of the fields in this row. */
  of: string[]
  /** The server's list that has the text for this value. */
  list?: ListName
  text?: (value: string, update: UpdateKycFlowForm, record: FieldOf) => string
  when?: (record: FieldOf, update: UpdateKycFlowForm) => boolean
}

const named = (language: 'En' | 'Ar') =>
  ['FirstName', 'SecondName', 'ThirdName', 'LastName'].map((part) => part + language)

const ofJordanians: Row['when'] = (_, update) => isJordanian(update)
const ofForeigners: Row['when'] = (_, update) => !isJordanian(update)
const working: NonNullable<Row['when']> = (record, update) =>
  asksFor(update, 'IncomeInformation') ? record('IsWork') === '1' : isShownWorking(update)
const notWorking: Row['when'] = (record, update) => !working(record, update)
const livesInJordan = (record: FieldOf) => isYes(record('IsResidence'))
const worksInJordan: Row['when'] = (record, update) =>
  working(record, update) && livesInJordan(record)
const worksAbroad: Row['when'] = (record, update) =>
  working(record, update) && !livesInJordan(record)

/** Nationality, residency and documents, which the holder can't edit. */
export const papersRows: Row[] = [
  { title: 'UpdateKYCNew.Nationality', of: ['Nationality'], list: 'countries' },
  {
    title: 'UpdateKYCNew.ResidenceType',
    of: ['IsResidence'],
    text: (value) => t(isYes(value) ? 'UpdateKYCNew.Resident' : 'UpdateKYCNew.NonResident'),
  },
  {
    title: 'UpdateKYCNew.Country of residency',
    of: ['Perm_AddressCountry'],
    list: 'countries',
    when: (record) => !livesInJordan(record),
  },
  {
    title: 'UpdateKYCNew.IDType',
    of: ['IDType'],
    text: (_, update) => idTypeText(update),
  },
  {
    title: 'UpdateKYCNew.AdditionalDocument',
    of: ['OtherDoc_IMGBK_PATH'],
    list: 'additionalDocuments',
  },
]

/** The rows in which pages show the holder's record. */
export const knownRows: Record<Section, Row[]> = {
  AccountInformation: [
    { title: 'UpdateKYCNew.WalletNumber', of: ['WalletNumber'] },
    { title: 'UpdateKYCNew.RegistrationDate', of: ['RegistrationDate'] },
  ],
  IDInformation: [
    { title: 'UpdateKYCNew.FullName(EN)', of: named('En') },
    { title: 'UpdateKYCNew.FullName(AR)', of: named('Ar') },
    { title: 'UpdateKYCNew.MotherName', of: ['MotherName'] },
    { title: 'NewRegistration.Gender', of: ['gender'], text: genderText },
    { title: 'UpdateKYCNew.DateofBirth', of: ['dateOfBirth'] },
    ...papersRows,
    { title: 'NewRegistration.NationalNumber', of: ['NationalNumber'], when: ofJordanians },
    { title: 'UpdateKYCNew.DocumentNumber', of: ['idenCard'], when: ofJordanians },
    { title: 'NewRegistration.PassportNumber', of: ['PassportNumber'], when: ofForeigners },
    { title: 'UpdateKYCNew.PersonalNumber', of: ['PersonalNumber'], when: ofForeigners },
    { title: 'UpdateKYCNew.DocumentExpiry', of: ['idExpiryDate'] },
  ],
  AddressInformation: [
    { title: 'UpdateKYCNew.Country', of: ['Address_Country'], list: 'countries' },
    { title: 'UpdateKYCNew.City', of: ['Address_City'], list: 'cities' },
    { title: 'UpdateKYCNew.Street', of: ['Address_Street'] },
    { title: 'UpdateKYCNew.Buildingnumber', of: ['Address_Building_Num'] },
    { title: 'UpdateKYCNew.Apartmentnumber', of: ['Address_Apartment_Number'] },
  ],
  IncomeInformation: [
    {
      title: 'UpdateKYCNew.WorkingStatus',
      of: ['IsWork', 'IsWorking'],
      text: (_, update, record) =>
        t(working(record, update) ? 'UpdateKYCNew.Work' : 'UpdateKYCNew.NotWorking'),
    },
    {
      title: 'UpdateKYCNew.NatureofWork',
      of: ['workNature'],
      list: 'workNatures',
      when: working,
    },
    { title: 'UpdateKYCNew.Nameofcompanyyouworkin', of: ['CompanyName'], when: working },
    { title: 'UpdateKYCNew.JobTitle', of: ['jobTitle'], when: working },
    {
      title: 'UpdateKYCNew.WorkAddress',
      of: ['Work_AddressCountry'],
      list: 'countries',
      when: worksAbroad,
    },
    {
      title: 'UpdateKYCNew.Workaddress(City)',
      of: ['Work_AddressCity'],
      list: 'cities',
      when: worksInJordan,
    },
    {
      title: 'UpdateKYCNew.Workaddress(Street)',
      of: ['Work_AddressStreet'],
      when: worksInJordan,
    },
    {
      title: 'UpdateKYCNew.Workaddress(BuildingNumber)',
      of: ['Work_AddressBuilding_Num'],
      when: worksInJordan,
    },
    {
      title: 'UpdateKYCNew.OwnaSoleProprietorship/PartnerinaCompany',
      of: ['CorpOwnerOrPartnerName'],
      when: (record, update) => working(record, update) && isYes(record('IsCorpOwnerOrPartner')),
    },
    { title: 'UpdateKYCNew.SourceOfIncome', of: ['SourceOfIncome'], when: notWorking },
    { title: 'UpdateKYCNew.GrossMonthlyIncome', of: ['GrossMonthlyIncome'], when: notWorking },
  ],
  MoreAboutYou: [
    { title: 'NewRegistration.otherNationality', of: ['OtherNationality'], list: 'countries' },
    { title: 'UpdateKYCNew.Placeofbirth(country)', of: ['PlaceOfBirth'], list: 'countries' },
    { title: 'UpdateKYCNew.PurposeofusingRudaza', of: ['purposeOfUseRudaza'], list: 'purposes' },
    {
      title: 'UpdateKYCNew.YouoraRelativeHoldaPoliticalPosition',
      of: ['PEP'],
      text: (value) => t(isYes(value) ? 'UpdateKYCNew.Yes' : 'UpdateKYCNew.No'),
    },
    {
      title: 'NewRegistration.Politicalposition',
      of: ['PEPDesc'],
      list: 'politicalPositions',
      // Hidden while the holder has to answer the question above again.
      when: (record, update) => isYes(record('PEP')) && !asks(update, 'PEP'),
    },
  ],
}
