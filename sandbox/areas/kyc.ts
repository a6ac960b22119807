import { defineArea, endpoint, service } from '../define'
import { recordId } from '../recordId'
import type { Wallet } from '../state'
import { jordanTime } from '../times'

declare module '../state' {
  interface Wallet {
    /** The holder's record: what differs from the usual one, and the fields to be answered anew. */
    kyc: { values: Record<string, string>; asked: string[] }
  }
}

/** Asks for the holder's papers, a picture of the face or more documents rather than for a text. */
const requests = ['UPLOADIDIMAGE', 'TAKESELFI', 'ExtraDocument']

/** Whether the holder's record is out of date. */
export const needsUpdate = ({ statusId }: Wallet) => ['0', '4', '5', '6', '10'].includes(statusId)

const day = (date: string) => date.split('-').reverse().join('/')

/** What we know about a holder, by the names of the fields. */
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
    WalletNumber: number,
    RegistrationDate: `${opened.day}/${opened.month}/${opened.year} 10:00:00 AM`,
    Nationality: nationality,
    IDType: isJordanian ? 'National ID' : 'Passport',
    IDTypeCode: isJordanian ? '777' : '888',
    NationalNumber: isJordanian ? wallet.nationalId : '',
    PersonalNumber: isJordanian ? '' : wallet.nationalId,
    idenCard: wallet.documentNumber,
    idExpiryDate: '31/12/2030',
    PassportNumber: isJordanian ? '' : wallet.documentNumber,
    PassportExpiry: isJordanian ? '' : '31/12/2030',
    ...Object.fromEntries(names),
    MotherName: 'Fatima',
    gender: '1',
    dateOfBirth: day(birthDate),
    PlaceOfBirth: '107',
    PlaceofBirth: 'Jordan',
    OtherNationality: '',
    email,
    otherNumber: '',
    RESIDANCY: 'Jordan',
    IsResidence: 'true',
    reasonForResidence: '',
    Perm_AddressCountry: 'Jordan',
    Address_Country: 'Jordan',
    Address_City: 'Amman',
    Address_Street: 'Rainbow Street',
    Address_Building_Num: '14',
    Address_Apartment_Number: '3',
    city: 'Amman',
    address: 'Rainbow Street 14',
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
    workAddress: 'Mecca Street 120',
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
    OtherDoc_IMGFRNT_PATH: '',
    OtherDoc_IMGBK_PATH: '',
    FrontImage_IMGFRNT_PATH: '',
    UPLOADIDIMAGE: '0',
    TAKESELFI: '0',
    ExtraDocument: '0',
    ...wallet.kyc.values,
  }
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
          Value: isAsked && requests.includes(FeildName) ? '1' : Value,
          RequiresUpdate: isAsked ? '1' : '0',
        }
      })
      return {
        FieldDate: fields,
        RequestNum: recordId(`kyc ${wallet.number}`),
        ContractStatus: wallet.statusId,
        RequiresID: asked.includes('UPLOADIDIMAGE') ? '1' : '0',
      }
    }),

    /** New pictures for a registration that was sent back: somebody looks at it again. */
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
    'POST UpdateKyc/Create/v2': endpoint('...', ({ wallet }) => {
      wallet.kyc.asked = []
      wallet.statusId = '3'
      wallet.isStopped = false
    }),
  },
})
