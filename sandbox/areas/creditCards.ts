import { cardWork } from '../cardFiles'
import { defineArea, refuse, reply, service } from '../define'
import { pay } from '../ledger'
import { lookup } from '../lookup'
import { toFils } from '../money'
import { both } from '../texts'
import { daysAgo, monthFirstTime } from '../times'
import { expiryIn, type Card } from './cards'

type Application = {
  status: 'Under Review' | 'Rejected' | 'Approved'
  submittedAt: string
  cardType: 'World' | 'Platinum' | 'Standard'
  /** In dinars. */
  limit: number
}

declare module '../state' {
  interface Wallet {
    creditCards: Card[]
    creditCardApplication: Application | null
  }
}

/** A rejected applicant waits this long. */
const WAIT_DAYS = 30

const cardTypes = lookup(`
  1 | Standard | عادية
  2 | Platinum | بلاتينية
  3 | World    | وورلد
`)
const classes: Record<string, Application['cardType']> = {
  1: 'Standard',
  2: 'Platinum',
  3: 'World',
}
const contractTypes = lookup(`
  1 | Permanent  | دائم
  2 | Fixed term | محدد المدة
  3 | Freelance  | عمل حر
`)
const deliveryMethods = lookup(`
  1 | To my address    | إلى عنواني
  2 | From a Voza shop | من معرض قيلو
`)
const educationLevels = lookup(`
  1 | School             | مدرسة
  2 | Diploma            | دبلوم
  3 | Bachelor's degree  | بكالوريوس
  4 | Master's or higher | ماجستير فأعلى
`)
const employmentLevels = lookup(`
  1 | Employee | موظف
  2 | Manager  | مدير
  3 | Director | مدير عام
`)
const maritalStatuses = lookup(`
  1 | Single   | أعزب
  2 | Married  | متزوج
  3 | Divorced | مطلق
  4 | Widowed  | أرمل
`)
const monthlyPayments = lookup(`
  5   | 5%   | 5%
  10  | 10%  | 10%
  50  | 50%  | 50%
  100 | 100% | 100%
`)
const workSectors = lookup(`
  1 | Public sector  | القطاع العام
  2 | Private sector | القطاع الخاص
  3 | Military       | القوات المسلحة
  4 | Retired        | متقاعد
`)
const companies = lookup(`
  10001 | Northern Star Software       | نجمة الشمال للبرمجيات
  10002 | Amman Merchants Bank         | بنك تجار عمان
  10003 | Shifa Hospital               | مستشفى شفاء
  10004 | University of the North      | جامعة الشمال
  10005 | Desert Road Transport        | الطريق الصحراوي للنقل
  10006 | Jabal Construction           | الجبل للإنشاءات
  10000 | My company is not listed     | شركتي غير مدرجة
`)
const areas = lookup(`
  1 | Amman, west    | عمان الغربية
  2 | Amman, east    | عمان الشرقية
  3 | Amman, centre  | وسط عمان
  4 | Irbid          | إربد
  5 | Zarqa          | الزرقاء
  6 | As-Salt        | السلط
  7 | Madaba         | مأدبا
  8 | Karak          | الكرك
  9 | Aqaba          | العقبة
`)

const statusTexts = {
  'Under Review': both('Your application is under review.', 'طلبك قيد المراجعة.'),
  Rejected: both('Your application was not approved.', 'لم تتم الموافقة على طلبك.'),
  Approved: both('Your card is on its way.', 'بطاقتك في الطريق إليك.'),
}

const canApplyAgain = ({ status, submittedAt }: Application) =>
  status === 'Rejected' && submittedAt <= daysAgo(WAIT_DAYS)

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000002': {
        creditCards: [
          {
            CardNumber: '5412750091845532',
            ExpiryDate: expiryIn(3),
            NameOnCard: 'KHALED NASSER',
            Status: 'Active',
            Program: '033',
          },
        ],
      },
      '0790000003': {
        creditCardApplication: {
          status: 'Under Review',
          submittedAt: daysAgo(4),
          cardType: 'Platinum',
          limit: 2000,
        },
      },
      '0790000004': {
        creditCardApplication: {
          status: 'Rejected',
          submittedAt: daysAgo(12),
          cardType: 'Standard',
          limit: 800,
        },
      },
    },
  }),

  private: {
    VQ_CC_CardsList: service('TLP', 'Status', ({ wallet }) => wallet.creditCards),
    VQ_CC_ViewCardPIN: service('TL', 'CVV2 CardNumber ExpDate', cardWork.viewPin),
    VQ_CC_ChangeCardPIN: service(
      'TL',
      'CVV2 CardNumber ExpDate FlagActivation=Y|N PinBlock',
      cardWork.changePin,
    ),

    VQ_CC_MakePaymnet: service('TL', 'Amount CardNumber ExpDate MSGGUID {PIN}', (call) => {
      const { Amount, CardNumber, ExpDate } = call.params
      const isPaid = (card: Card) =>
        card.CardNumber === CardNumber && card.ExpiryDate.replace('/', '') === ExpDate
      if (!Object.values(call.state.wallets).some(({ creditCards }) => creditCards.some(isPaid)))
        refuse(both('There is no such card.', 'لا توجد مثل هذه البطاقة.'))
      const card = `•••• ${CardNumber.slice(-4)}`
      const sent = pay(call, { code: 'creditCard', amount: toFils(Amount), party: card })
      return { TransactionReference: sent.reference }
    }),

    VQ_CC_SubmitCCRequest: service(
      'TL',
      'CardType monthlySalary AddressBuildingNumber AddressCity AddressStreet BankmonthlyCommitmentBal BankmonthlyCommitmentVal CCObligationLimit CCObligationVal Cardlimit CompanyName ContractType DeliveryShopID Educationallevel Email EmploymentLevel ExperinceYears FirstNameEng HaveCCObligation ImgProfessionCertPath ImgSalarySlipPath ImgSocialSecurityReportPath ImgTradeCertPath IsActualBeneficiary Language LastNameEng MaritalStatus NumberOfDependents OtherMonthlyDeductions OtherTelNumber SOAPath SecNameEng ThirdNameEng TimeAtCurrBusiness WorkAddressBuildingNumber WorkAddressStreet WorkAdressCity WorkNature WorkSector deliverymethod haveBankCommitments isvqauthrized monthlyminpayment ReferralTypeID ReferralCode ReferralMobileNumber',
      ({ wallet, params }) => {
        if (wallet.creditCardApplication && !canApplyAgain(wallet.creditCardApplication))
          refuse(both('You have applied already.', 'لقد قدمت طلباً من قبل.'))
        wallet.creditCardApplication = {
          status: 'Under Review',
          submittedAt: new Date().toISOString(),
          cardType: classes[params.CardType] ?? 'Standard',
          limit: Number(params.Cardlimit),
        }
      },
    ),

    VQ_CC_GetRequestsInfo: service('TL', '', ({ wallet }) => {
      const application = wallet.creditCardApplication
      if (!application) return null
      return {
        ccreqstatus: canApplyAgain(application) ? '2' : '1',
        ccreqstatusDesc: statusTexts[application.status],
      }
    }),

    // The client reads these beside the reply's own members.
    VQ_CC_GetRequestStatus: service('T', 'LanguageID', ({ wallet }) => {
      const application = wallet.creditCardApplication
      if (!application) return reply({ Response: 0, Msg: 'No request found', Status: '' })
      return reply({
        Status: application.status,
        CanRequestCCAfter30Days: canApplyAgain(application),
        SubmitDate: monthFirstTime(application.submittedAt),
        CardType: application.cardType,
        CardLimit: String(application.limit),
      })
    }),

    VQ_CC_GetCardType: service('TL', '', () => cardTypes),
    VQ_CC_GetContractType: service('TL', '', () => contractTypes),
    VQ_CC_GetDeliveryMethods: service('TL', '', () => deliveryMethods),
    VQ_CC_GetEducationallevel: service('TL', '', () => educationLevels),
    VQ_CC_GetEmploymentLevel: service('TL', '', () => employmentLevels),
    VQ_CC_GetMaritalStatus: service('TL', '', () => maritalStatuses),
    VQ_CC_GetMonthlyPaymnet: service('TL', '', () => monthlyPayments),
    VQ_CC_GetWorkSector: service('TL', '', () => workSectors),
    VQ_CC_GetAListCompany: service('T', 'LanguageID', () => companies),
    VQ_GetVozaShops: service('TL', '', ({ state }) =>
      state.locations
        .filter(({ locationTypeRQid }) => locationTypeRQid === state.locationTypes[0]?.requestId)
        .map(({ requestId, title }) => ({ Value: requestId, Txt: title })),
    ),
    VQ_GetAreas: service('TL', '', () => areas),
  },
})
