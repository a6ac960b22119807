import { breach, defineArea, emptyReply, refuse, reply, service } from '../define'
import { lookup } from '../lookup'
import { both } from '../texts'
import { daysAgo, monthFirstTime } from '../times'

/** Smallest salary and credit limits of each card class, in dinars. Class 1 is the highest. */
const classes = {
  1: { name: 'World', salary: 1500, least: 2500, most: 10000 },
  2: { name: 'Platinum', salary: 750, least: 1000, most: 5000 },
  3: { name: 'Standard', salary: 300, least: 300, most: 1500 },
} as const
type CardClass = keyof typeof classes

type Application = {
  status: 'Under Review' | 'Rejected' | 'Approved'
  submittedAt: string
  cardType: (typeof classes)[CardClass]['name']
  /** In dinars. */
  limit: number
}

declare module '../state' {
  interface Wallet {
    creditCardApplication: Application | null
  }
}

/** Rejected applicants can apply again after this time. */
const WAIT_DAYS = 30

const statuses = lookup(`
  1 | Employee       | موظف
  2 | Retired        | متقاعد
  3 | Business owner | صاحب عمل
  4 | Doctor         | طبيب
  5 | Student        | طالب
`)
const doctorTypes = lookup(`
  1 | General practice | طب عام
  2 | Dentistry        | طب أسنان
  3 | Paediatrics      | طب أطفال
  4 | Internal medicine | باطنية
  5 | Surgery          | جراحة
`)
const universities = lookup(`
  1 | University of the North           | جامعة الشمال
  2 | Amman College of Arts and Science | كلية عمان للآداب والعلوم
  3 | Desert University of Technology   | جامعة الصحراء التكنولوجية
`)
const academicYears = lookup(`
  1 | First year  | السنة الأولى
  2 | Second year | السنة الثانية
  3 | Third year  | السنة الثالثة
  4 | Fourth year | السنة الرابعة
  5 | Fifth year  | السنة الخامسة
`)
const socialMedia = lookup(`
  1 | Photos and stories | صور وقصص
  2 | Short videos       | مقاطع قصيرة
  3 | Messages           | رسائل
`)
const cardTypes = lookup(`
  1 | World    | وورلد
  2 | Platinum | بلاتينية
  3 | Standard | عادية
`)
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
  215   | Voza                         | قيلو
  10007 | Haddad Brothers              | حداد إخوان
  10000 | Other                        | أخرى
`)

/** The documents that are required for each employment status. */
const requiredDocuments: Record<string, string[]> = {
  1: ['ImgSalarySlipPath', 'ImgSocialSecurityReportPath'],
  2: ['ImgSalarySlipPath', 'SOAPath'],
  3: ['ImgTradeCertPath', 'ImgProfessionCertPath', 'SOAPath'],
  4: ['CertificateOfPractice', 'ClinicRentContract'],
  5: ['StudentCertificate', 'StudentID'],
}
const OWN_COMPANY = '215'

type Applicant = { status: string; salary: string; company: string }

const documentsOf = ({ status, company }: Applicant) =>
  company === OWN_COMPANY ? [] : (requiredDocuments[status] ?? [])

/**
 * The card classes offered to an applicant. Doctors and the operator's own employees get the same classes
 * whatever their salary, and students get the lowest one.
 */
function offersTo({ status, salary, company }: Applicant) {
  const isOwn = company === OWN_COMPANY
  const income = isOwn || status === '4' ? 1000 : status === '5' ? 300 : Number(salary)
  return Object.entries(classes)
    .filter(([, { salary }]) => income >= salary)
    .map(([CardIDType, { least, most }]) => ({
      CardIDType,
      MinLimit: least,
      MaxLimit: String(status === '5' ? 500 : Math.min(most, Math.max(least, income * 3))),
    }))
}

const statusTexts = {
  'Under Review': both('Your application is under review.', 'طلبك قيد المراجعة.'),
  Rejected: both('Your application was not approved.', 'لم تتم الموافقة على طلبك.'),
  Approved: both('Your card is on its way.', 'بطاقتك في الطريق إليك.'),
}

const canApplyAgain = ({ status, submittedAt }: Application) =>
  status === 'Rejected' && submittedAt <= daysAgo(WAIT_DAYS)

const apply = (
  wallet: { creditCardApplication: Application | null },
  type: string,
  limit: string,
) => {
  if (wallet.creditCardApplication && !canApplyAgain(wallet.creditCardApplication))
    refuse(both('You have applied already.', 'لقد قدمت طلباً من قبل.'))
  wallet.creditCardApplication = {
    status: 'Under Review',
    submittedAt: new Date().toISOString(),
    cardType:
      classes[type as unknown as CardClass]?.name ?? breach(`There is no card type "${type}"`),
    limit: Number(limit),
  }
}

export default defineArea({
  seed: () => ({
    wallets: {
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
    VQ_CC_GetEmpStatusTypes: service('T', 'LanguageID', () => statuses, { success: 'one' }),
    VQ_CC_GetDoctorTypes: service('T', 'LanguageID', () => doctorTypes, { success: 'data' }),
    VQ_CC_GetUniversityNames: service('T', 'LanguageID', () => universities, { success: 'data' }),
    VQ_CC_GetSocialMediaTypes: service('T', 'LanguageID', () => socialMedia, { success: 'data' }),
    VQ_CC_GetEmpAcademicYearTypes: service('TL', '', () => academicYears, { success: 'data' }),

    VQ_CC_GetEligibleCardsInfo: service(
      'T',
      'EmploymentStatus=1|2|3|4|5 MonthlySalary CompanyName CompanyEstablishmentDate DoctorType ProfessionalLicenseDate UniversityName AcadmicYear LanguageID',
      ({ params }) => {
        const { EmploymentStatus: status, MonthlySalary: salary, CompanyName: company } = params
        const applicant = { status, salary, company }
        const offers = offersTo(applicant)
        if (!offers.length) refuse(both('Not eligible', 'غير مؤهل'), 0)
        // What holds for all offers stands only in the one of the lowest class.
        const common = {
          RequiredAttachments: documentsOf(applicant),
          ...(company === OWN_COMPANY && { IsVozaWhiteListed: true }),
        }
        return offers.map((offer) => ({ ...offer, ...(offer.CardIDType === '3' && common) }))
      },
      { success: 'one' },
    ),

    VQ_CC_SubmitCCRequestV1: service(
      'T',
      'OtherCompanyName EmploymentStatus=1|2|3|4|5 AddressCity AddressStreet Area CompanyName monthlySalary ImgSalarySlipPath ImgSocialSecurityReportPath ImgTradeCertPath SOAPath ImgProfessionCertPath CompanyEstablishmentDate DoctorType ProfessionalLicenseDate UniversityName AcademicYear CardType Cardlimit CertificateOfPractice ClinicRentContract StudentCertificate StudentID ReferralTypeID=|1|2 ReferralCode ReferralMobileNumber DeviceId DeviceName AuthType=pinCode|biometric LanguageID',
      ({ wallet, params }) => {
        const { EmploymentStatus: status, monthlySalary: salary, CompanyName: company } = params
        const applicant = { status, salary, company }
        const offer = offersTo(applicant).find(({ CardIDType }) => CardIDType === params.CardType)
        const limit = Number(params.Cardlimit)
        if (!offer || !(limit >= offer.MinLimit && limit <= Number(offer.MaxLimit)))
          return breach('This card was not offered')
        const sent = params as Record<string, string>
        const missing = documentsOf(applicant).filter((name) => !sent[name])
        if (missing.length) return breach(`Papers are missing: ${missing}`)
        apply(wallet, params.CardType, params.Cardlimit)
        return reply({
          Msg: both('Your application has been received.', 'تم استلام طلبك.'),
        })
      },
      { success: 'one' },
    ),

    VQ_CC_SubmitCCRequest: service(
      'TL',
      'CardType monthlySalary AddressBuildingNumber AddressCity AddressStreet BankmonthlyCommitmentBal BankmonthlyCommitmentVal CCObligationLimit CCObligationVal Cardlimit CompanyName ContractType DeliveryShopID Educationallevel Email EmploymentLevel ExperinceYears FirstNameEng HaveCCObligation ImgProfessionCertPath ImgSalarySlipPath ImgSocialSecurityReportPath ImgTradeCertPath IsActualBeneficiary Language LastNameEng MaritalStatus NumberOfDependents OtherMonthlyDeductions OtherTelNumber SOAPath SecNameEng ThirdNameEng TimeAtCurrBusiness WorkAddressBuildingNumber WorkAddressStreet WorkAdressCity WorkNature WorkSector deliverymethod haveBankCommitments isvqauthrized monthlyminpayment ReferralTypeID ReferralCode ReferralMobileNumber',
      ({ wallet, params }) => apply(wallet, params.CardType, params.Cardlimit),
      { success: 'one' },
    ),

    // This service and the next one always answer with the code 0. Only their data shows whether there is an
    // application.
    VQ_CC_GetRequestsInfo: service('TL', '', ({ wallet }) => {
      const application = wallet.creditCardApplication
      if (!application) return emptyReply
      return reply({
        Response: 0,
        Data: {
          ccreqstatus: canApplyAgain(application) ? '2' : '1',
          ccreqstatusDesc: statusTexts[application.status],
        },
      })
    }),

    // These members are in the reply itself, not in `Data`.
    VQ_CC_GetRequestStatus: service('T', 'LanguageID', ({ wallet }) => {
      const application = wallet.creditCardApplication
      if (!application) return reply({ Response: 0, Msg: 'No request found' })
      return reply({
        Response: 0,
        Status: application.status,
        ...(application.status === 'Rejected' && {
          CanRequestCCAfter30Days: canApplyAgain(application),
        }),
        SubmitDate: monthFirstTime(application.submittedAt),
        CardType: application.cardType,
        CardLimit: String(application.limit),
      })
    }),

    VQ_CC_GetCardType: service('TL', '', () => cardTypes, { success: 'data' }),
    VQ_CC_GetContractType: service('TL', '', () => contractTypes, { success: 'data' }),
    VQ_CC_GetDeliveryMethods: service('TL', '', () => deliveryMethods, { success: 'data' }),
    VQ_CC_GetEducationallevel: service('TL', '', () => educationLevels, { success: 'data' }),
    VQ_CC_GetEmploymentLevel: service('TL', '', () => employmentLevels, { success: 'data' }),
    VQ_CC_GetMaritalStatus: service('TL', '', () => maritalStatuses, { success: 'data' }),
    VQ_CC_GetMonthlyPaymnet: service('TL', '', () => monthlyPayments, { success: 'data' }),
    VQ_CC_GetWorkSector: service('TL', '', () => workSectors, { success: 'data' }),
    VQ_CC_GetAListCompany: service('T', 'LanguageID', () => companies, { success: 'data' }),
    VQ_GetVozaShops: service(
      'TL',
      '',
      ({ state }) =>
        state.locations
          .filter(({ locationTypeRQid }) => locationTypeRQid === state.locationTypes[0]?.requestId)
          .map(({ requestId, title }) => ({ Value: requestId, Txt: title })),
      { success: 'data' },
    ),
  },
})
