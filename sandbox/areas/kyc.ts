import { breach, defineArea, endpoint, service } from '../define'
import { belongsToWoman } from '../people'
import { recordId } from '../recordId'
import type { Wallet } from '../state'
import { jordanTime } from '../times'

declare module '../state' {
  interface Wallet {
    /** The holder's KYC record: values that differ from the default, and the fields to update. */
    kyc: {
      values: Record<string, string>
      asked: string[]
      /** The last update as received. */
      sent: Record<string, string>
    }
  }
}

/** Fields that ask for a photo of the ID, a selfie or more documents instead of a text. */
const fileFields = ['UPLOADIDIMAGE', 'TAKESELFI', 'ExtraDocument']

/** Whether the holder has to update the KYC record. */
export const needsUpdate = ({ statusId }: Wallet) => ['0', '4', '5', '6', '10'].includes(statusId)

const requestOf = ({ number }: Wallet) => recordId(`kyc ${number}`)

const day = (date: string) => date.split('-').reverse().join('/')

/** The holder's KYC record by field names. */
function recordOf(wallet: Wallet): Record<string, string> {
  const { number, fullName, nationality, birthDate, email } = wallet
  const opened = jordanTime(wallet.openedAt)
  const isJordanian = nationality === 'Jordan'
  const nameParts = ['FirstName', 'SecondName', 'ThirdName', 'LastName']
  const names = nameParts.flatMap((part, index) => [
    [`${part}Ar`, fullName.arabic.split(' ')[index] ?? ''],
    [`${part}En`, fullName.english.split(' ')[index] ?? ''],
  ])
  return {
    // The classic pages take the first field whose name contains theirs.
    PlaceofBirth: 'Jordan',
    city: 'Amman',
    address: 'Rainbow Street 14',
    workAddress: 'Mecca Street 120',
    WalletNumber: number,
    RegistrationDate: `${opened.day}/${opened.month}/${opened.year} 10:00:00 AM`,
    Nationality: nationality,
    IDType: isJordanian ? 'National ID' : 'Passport ID',
    IDTypeCode: isJordanian ? '777' : '888',
    NationalNumber: isJordanian ? wallet.nationalId : '',
    PersonalNumber: isJordanian ? '' : wallet.nationalId,
    idenCard: wallet.documentNumber,
    idExpiryDate: '31/12/2030',
    PassportNumber: isJordanian ? '' : wallet.documentNumber,
    PassportExpiry: isJordanian ? '' : '31/12/2030',
    ...Object.fromEntries(names),
    MotherName: 'Fatima',
    gender: belongsToWoman(wallet) ? '2' : '1',
    dateOfBirth: day(birthDate),
    PlaceOfBirth: '107',
    OtherNationality: '',
    email,
    otherNumber: '',
    RESIDANCY: 'Jordan',
    IsResidence: 'true',
    reasonForResidence: '',
    Perm_AddressCountry: '107',
    Address_Country: '107',
    Address_City: 'Amman',
    Address_Street: 'Rainbow Street',
    Address_Building_Num: '14',
    Address_Apartment_Number: '3',
    IsWork: '1',
    IsWorking: 'True',
    jobTitle: 'Designer',
    workNature: '8',
    CompanyName: 'Northern Star Software',
    Work_AddressCountry: '107',
    Work_AddressCity: '1',
    Work_AddressStreet: 'Mecca Street',
    Work_AddressBuilding_Num: '120',
    workAddressCity: 'Amman',
    SourceOfIncome: 'working',
    GrossMonthlyIncome: '850',
    HasOtherIncome: '0',
    OtherIncomeSource: '',
    IsCorpOwnerOrPartner: '0',
    CorpOwnerOrPartnerName: '',
    hasBankAccount: 'true',
    purposeOfUseRudaza: 'Salary',
    PEP: '0',
    PEPDesc: '0',
    AddionalDocument: '',
    AddionalDocumentName: '',
    OtherDoc_IMGFRNT_PATH: isJordanian ? '' : '/files/residence.jpg',
    OtherDoc_IMGBK_PATH: isJordanian ? '' : 'Residence permit',
    FrontImage_IMGFRNT_PATH: '',
    UPLOADIDIMAGE: '0',
    TAKESELFI: '0',
    ExtraDocument: '0',
    ...wallet.kyc.values,
  }
}

/** The parameters that the current flow sends, all as texts. The classic flow sends others to the same endpoint. */
const members = `
  coimagepath dateOfBirth DocumentExpiry documentNumber firstNameAR firstNameEN gender HasBankAccount
  idimagepath jobTitle lastNameAR lastNameEN nationalNumber natureOfWork otherTelNumber PEPDesc pep
  passportNumber PlaceOfBirth reasonOfResidancy requestNum Residancy secondNameAR secondNameEN thirdNameAR
  thirdNameEN addressCity addressStreet email purpousOfVQ purpousofvqOther work_adress work_adressCity
  address_Apartment_Number address_Building_Num address_city address_Country address_street annualIncome
  corpOwnerOrPartnerName grossMonthlyIncome SourceOfIncome hasOtherIncome isCorpOwnerOrPartner militaryID
  motherName otherDoc_IMGBK_PATH otherDoc_IMGFRNT_PATH otherIncomeSource otherNationality
  perm_AddressApartment_Number perm_AddressBuilding_Num perm_AddressCity perm_AddressCountry
  perm_AddressStreet personalNumber walletPurposesList work_AddressApartment_Number work_AddressBuilding_Num
  work_AddressCity work_AddressCountry work_AddressStreet extraDoc companyName languageID IsWork
`
  .trim()
  .split(/\s+/)

/** For each required field the parameter that holds its new value. */
const answers: Record<string, string> = {
  UPLOADIDIMAGE: 'idimagepath',
  TAKESELFI: 'coimagepath',
  OtherDoc_IMGFRNT_PATH: 'otherDoc_IMGFRNT_PATH',
  OtherDoc_IMGBK_PATH: 'otherDoc_IMGBK_PATH',
  MotherName: 'motherName',
  FirstNameEn: 'firstNameEN',
  FirstNameAr: 'firstNameAR',
  gender: 'gender',
  dateOfBirth: 'dateOfBirth',
  idExpiryDate: 'DocumentExpiry',
  idenCard: 'documentNumber',
  PassportNumber: 'documentNumber',
  Address_Country: 'address_Country',
  Address_City: 'address_city',
  Address_Street: 'address_street',
  Address_Building_Num: 'address_Building_Num',
  GrossMonthlyIncome: 'grossMonthlyIncome',
  jobTitle: 'jobTitle',
  workNature: 'natureOfWork',
  PlaceOfBirth: 'PlaceOfBirth',
  purposeOfUseRudaza: 'purpousOfVQ',
  PEP: 'pep',
}

function checkUpdate({ kyc }: Wallet, sent: Record<string, unknown>) {
  if (Object.keys(sent).toSorted().join() !== members.toSorted().join())
    breach(`an update has the members "${members}", not "${Object.keys(sent)}"`)
  const notText = members.filter((name) => typeof sent[name] !== 'string')
  if (notText.length) breach(`"${notText}" must be texts`)
  const missing = kyc.asked.filter((name) => name in answers && !sent[answers[name]!])
  if (missing.length) breach(`"${missing}" was asked for and not answered`)
}

const addressAndIncome = [
  'Address_Country',
  'Address_City',
  'Address_Street',
  'Address_Building_Num',
  'GrossMonthlyIncome',
]

export default defineArea({
  seed: ({ wallets }) => ({
    wallets: Object.fromEntries(
      Object.values(wallets)
        .filter(needsUpdate)
        .map(({ number }) => [number, { kyc: { asked: addressAndIncome } }]),
    ),
  }),

  private: {
    VQ_GetRequiredFeildsKYC: service('TL', 'InquiryType=1|2', ({ wallet }) => {
      const { asked } = wallet.kyc
      const fields = Object.entries(recordOf(wallet)).map(([FeildName, Value]) => {
        const isAsked = asked.includes(FeildName)
        return {
          FeildName,
          Value: isAsked && fileFields.includes(FeildName) ? '1' : Value,
          RequiresUpdate: isAsked ? '1' : '0',
        }
      })
      return {
        FieldDate: fields,
        RequestNum: requestOf(wallet),
        ContractStatus: wallet.statusId,
        RequiresID: asked.includes('UPLOADIDIMAGE') ? '1' : '0',
      }
    }),

    /** Receives new photos for a rejected registration, which is then reviewed again. */
    VQUpdateBasicWallImages: service(
      'TLN',
      'COIMAGEPATH IDIMAGEBKPATH IDIMAGEPATH OTHERDOCIMGFRNTPATH OTHERDOCIMGBKPATH',
      ({ wallet }) => {
        wallet.rejectReason = ''
        wallet.profile = 'UnderReview'
      },
    ),
  },

  rest: {
    'POST UpdateKyc/Create/v2': endpoint('requestNum ...', ({ wallet, params }) => {
      if ('walletPurposesList' in params) checkUpdate(wallet, params)
      if (params.requestNum !== requestOf(wallet)) breach('there is no such request')
      wallet.kyc.sent = params
      wallet.kyc.asked = []
      wallet.statusId = '3'
      wallet.isStopped = false
    }),
  },
})
