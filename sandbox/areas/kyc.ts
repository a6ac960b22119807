import { defineArea, service } from '../define'
import { recordId } from '../recordId'
import type { Wallet } from '../state'
import { jordanTime } from '../times'

/** A field of the holder's record; "1" asks for a new answer. */
const field = (FeildName: string, Value: string, RequiresUpdate = '0') => ({
  FeildName,
  Value,
  RequiresUpdate,
})

/** Whether the holder's record is out of date. */
export const needsUpdate = ({ statusId }: Wallet) => ['0', '4', '5', '6', '10'].includes(statusId)

/** What we know about a holder. The address and the income are what becomes out of date. */
function recordOf(wallet: Wallet) {
  const { number, fullName, nationality, birthDate, email } = wallet
  const asked = needsUpdate(wallet) ? '1' : '0'
  const { day, month, year } = jordanTime(wallet.openedAt)
  const nameParts = ['FirstName', 'SecondName', 'ThirdName', 'LastName']
  const names = nameParts.flatMap((part, index) => [
    field(`${part}Ar`, fullName.arabic.split(' ')[index] ?? ''),
    field(`${part}En`, fullName.english.split(' ')[index] ?? ''),
  ])
  return [
    field('WalletNumber', number),
    field('RegistrationDate', `${day}/${month}/${year} 10:00:00 AM`),
    field('Nationality', nationality),
    field('IDType', 'National ID'),
    field('IDTypeCode', '777'),
    field('NationalNumber', wallet.nationalId),
    field('idenCard', wallet.documentNumber),
    field('idExpiryDate', '31/12/2030'),
    ...names,
    field('MotherName', 'Fatima'),
    field('gender', '1'),
    field('dateOfBirth', birthDate.split('-').reverse().join('/')),
    field('email', email),
    field('otherNumber', ''),
    field('RESIDANCY', 'Jordan'),
    field('IsResidence', 'true'),
    field('Address_Country', 'Jordan', asked),
    field('Address_City', 'Amman', asked),
    field('Address_Street', 'Rainbow Street', asked),
    field('Address_Building_Num', '14', asked),
    field('Address_Apartment_Number', '3'),
    field('IsWork', '1'),
    field('IsWorking', '1'),
    field('jobTitle', 'Designer'),
    field('workNature', '8'),
    field('CompanyName', 'Northern Star Software'),
    field('Work_AddressCountry', '107'),
    field('Work_AddressCity', '1'),
    field('Work_AddressStreet', 'Mecca Street'),
    field('Work_AddressBuilding_Num', '120'),
    field('SourceOfIncome', 'working'),
    field('GrossMonthlyIncome', '850', asked),
    field('HasOtherIncome', '0'),
    field('OtherIncomeSource', ''),
    field('IsCorpOwnerOrPartner', '0'),
    field('CorpOwnerOrPartnerName', ''),
    field('purposeOfUseRudaza', '1'),
    field('PlaceOfBirth', 'Jordan'),
    field('OtherNationality', ''),
    field('hasBankAccount', 'true'),
    field('PEP', '0'),
    field('PEPDesc', ''),
  ]
}

export default defineArea({
  private: {
    VQ_GetRequiredFeildsKYC: service('TL', 'InquiryType=1|2', ({ wallet }) => ({
      FieldDate: recordOf(wallet),
      RequestNum: recordId(`kyc ${wallet.number}`),
      ContractStatus: wallet.statusId,
      RequiresID: '0',
    })),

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
    'POST UpdateKyc/Create/v2': ({ wallet }) => {
      wallet.statusId = '3'
      wallet.isStopped = false
    },
  },
})
