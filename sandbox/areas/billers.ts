import { defineArea, entityList } from '../define'
import { readTable } from '../readTable'
import { recordId } from '../recordId'
import { both, type Both } from '../texts'

type Category = { id: string; code: string; name: Both; requestId: string }
type Biller = {
  code: string
  name: Both
  requestId: string
  categoryRQid: string
  categories: Category[]
}
type Service = {
  requestId: string
  billerRQid: string
  name: Both
  type: 'Prepaid' | 'Postpaid'
  serviceType: string
  billingNoRequired: boolean
  billers: Biller[]
}
/** The typical amount of a service's bills in fils, and the smallest partial payment if there may be one. */
type Usual = { due: number; least?: number }
type Option = {
  requestId: string
  billerServicesRQid: string
  name: Both
  /** In fils. */
  price: number
  identifier: string
  billerServices: Service[]
}

declare module '../state' {
  interface State {
    /** The catalogue of the national bill network. Each level refers to the one above it. */
    bills: {
      categories: Category[]
      billers: Biller[]
      services: Service[]
      options: Option[]
      /** Typical bills, by the `requestId` of postpaid services. */
      usual: Record<string, Usual>
    }
  }
}

const categoryTable = `
  UTIL | Electricity and water     | كهرباء ومياه
  TELC | Phone and internet        | هاتف وإنترنت
  GOVT | Government                | خدمات حكومية
  EDUC | Education                 | تعليم
  INSR | Insurance                 | تأمين
  MEDI | Health                    | صحة
  BKSV | Banks and financing       | بنوك وتمويل
  TRAN | Transport                 | نقل
  ENTR | Entertainment             | ترفيه
  ASSO | Unions and clubs          | نقابات ونوادٍ
  ECOM | Online shops              | متاجر إلكترونية
  CHRT | Charities                 | جمعيات خيرية
`

// Columns: category, code, English name, Arabic name.
const billerTable = `
  UTIL | 101 | Amman Electricity        | كهرباء عمان
  UTIL | 102 | Irbid Electricity        | كهرباء إربد
  UTIL | 103 | Southern Electricity     | كهرباء الجنوب
  UTIL | 111 | Amman Water              | مياه عمان
  UTIL | 112 | Northern Water           | مياه الشمال
  UTIL | 113 | Aqaba Water              | مياه العقبة
  TELC | 201 | Barq Fibre               | برق فايبر
  TELC | 202 | Sawt Mobile              | صوت موبايل
  TELC | 203 | Home Line                | الخط الأرضي
  GOVT | 301 | Traffic Fines            | مخالفات السير
  GOVT | 302 | Vehicle Licensing        | ترخيص المركبات
  GOVT | 303 | Amman City Taxes         | ضرائب أمانة عمان
  GOVT | 304 | Social Security          | الضمان الاجتماعي
  GOVT | 305 | Passports and Civil IDs  | الجوازات والأحوال المدنية
  EDUC | 401 | University of the North  | جامعة الشمال
  EDUC | 402 | Al-Manhal Schools        | مدارس المنهل
  EDUC | 403 | Lisan Language Centre    | مركز لسان للغات
  INSR | 501 | Himaya Insurance         | حماية للتأمين
  INSR | 502 | Cedar Life               | الأرز للتأمين على الحياة
  MEDI | 601 | Shifa Hospital           | مستشفى شفاء
  MEDI | 602 | City Laboratories        | مختبرات المدينة
  BKSV | 701 | Namaa Microfinance       | نماء للتمويل الأصغر
  BKSV | 702 | Bayt Home Finance        | بيت للتمويل السكني
  TRAN | 801 | City Bus Card            | بطاقة باص المدينة
  TRAN | 802 | Desert Toll Road         | الطريق الصحراوي
  ENTR | 901 | Streamly                 | ستريملي
  ENTR | 902 | Playora                  | بلايورا
  ASSO | 951 | Engineers' Union         | نقابة المهندسين
  ASSO | 952 | Teachers' Club           | نادي المعلمين
  ECOM | 961 | Souq Online              | سوق أونلاين
  CHRT | 971 | Amal Charity             | جمعية أمل الخيرية
`

// Columns: biller, code, kind of payment, amounts in fils, English name, Arabic name. For prepaid services the
// amounts are the prices of the options, for bills the typical amount and the smallest partial payment.
const serviceTable = `
  101 | Electricity      | Postpaid | 38000 5000             | Electricity bill       | فاتورة كهرباء
  101 | ElectricityMeter | Prepaid  | 5000 10000 20000 50000 | Prepaid meter          | عداد مسبق الدفع
  102 | Electricity      | Postpaid | 31000 5000             | Electricity bill       | فاتورة كهرباء
  103 | Electricity      | Postpaid | 27000 5000             | Electricity bill       | فاتورة كهرباء
  111 | Water            | Postpaid | 13000                  | Water bill             | فاتورة مياه
  112 | Water            | Postpaid | 11000                  | Water bill             | فاتورة مياه
  113 | Water            | Postpaid | 12000                  | Water bill             | فاتورة مياه
  201 | Internet         | Postpaid | 22000                  | Fibre subscription     | اشتراك فايبر
  201 | InternetPrepaid  | Prepaid  | 8000 15000 25000       | Prepaid internet       | إنترنت مدفوع مسبقاً
  202 | MobilePostpaid   | Postpaid | 16000 5000             | Mobile bill            | فاتورة هاتف متنقل
  202 | MobileTopup      | Prepaid  |                        | Top-up of any amount   | شحن بأي مبلغ
  203 | Landline         | Postpaid | 9000                   | Landline bill          | فاتورة هاتف أرضي
  301 | Fine             | Postpaid | 30000                  | Fine by number plate   | مخالفة برقم اللوحة
  302 | Licence          | Postpaid | 95000                  | Licence renewal        | تجديد رخصة مركبة
  303 | PropertyTax      | Postpaid | 140000 20000           | Property tax           | ضريبة المسقفات
  304 | Contribution     | Postpaid | 64000                  | Voluntary contribution | اشتراك اختياري
  305 | Passport         | Prepaid  | 50000                  | New passport           | إصدار جواز سفر
  305 | CivilId          | Prepaid  | 2000 5000              | ID card                | بطاقة شخصية
  401 | Tuition          | Postpaid | 780000 100000          | Tuition fees           | رسوم جامعية
  402 | SchoolFees       | Postpaid | 420000 50000           | School fees            | أقساط مدرسية
  403 | Course           | Prepaid  | 45000 80000            | Language course        | دورة لغة
  501 | Policy           | Postpaid | 110000                 | Insurance premium      | قسط تأمين
  502 | Policy           | Postpaid | 45000                  | Insurance premium      | قسط تأمين
  601 | HospitalBill     | Postpaid | 160000 20000           | Hospital bill          | فاتورة مستشفى
  602 | LabBill          | Postpaid | 24000                  | Laboratory bill        | فاتورة مختبر
  701 | LoanInstalment   | Postpaid | 85000 10000            | Loan instalment        | قسط قرض
  702 | HomeInstalment   | Postpaid | 310000                 | Home instalment        | قسط سكني
  801 | BusCard          | Prepaid  | 3000 5000 10000        | Card credit            | رصيد البطاقة
  802 | Toll             | Prepaid  |                        | Toll account           | حساب المرور
  901 | Subscription     | Prepaid  | 4990 7990              | Monthly subscription   | اشتراك شهري
  902 | GameCredit       | Prepaid  | 5000 10000 25000       | Game credit            | رصيد ألعاب
  951 | Membership       | Postpaid | 60000                  | Membership fee         | رسوم العضوية
  952 | Membership       | Postpaid | 25000                  | Membership fee         | رسوم العضوية
  961 | Order            | Postpaid | 34000                  | Order by number        | طلب برقمه
  971 | Donation         | Prepaid  |                        | Donation               | تبرع
`

const categories: Category[] = readTable(categoryTable).map(
  ([code = '', english = '', arabic = '']) => {
    const requestId = recordId(`category ${code}`)
    return { id: requestId, code, name: both(english, arabic), requestId }
  },
)

const billers: Biller[] = readTable(billerTable).map(
  ([categoryCode, code = '', english = '', arabic = '']) => {
    const category = categories.find((row) => row.code === categoryCode)!
    return {
      code,
      name: both(english, arabic),
      requestId: recordId(`biller ${code}`),
      categoryRQid: category.requestId,
      categories: [category],
    }
  },
)

const services: Service[] = readTable(serviceTable).map(
  ([billerCode, serviceType = '', type, , english = '', arabic = '']) => {
    const biller = billers.find((row) => row.code === billerCode)!
    return {
      requestId: recordId(`service ${billerCode} ${serviceType}`),
      billerRQid: biller.requestId,
      name: both(english, arabic),
      type: type as Service['type'],
      serviceType,
      // A donation has no billing number.
      billingNoRequired: serviceType !== 'Donation',
      billers: [biller],
    }
  },
)

const usual = Object.fromEntries(
  readTable(serviceTable).flatMap(([, , type, amounts = ''], index): [string, Usual][] => {
    const [due = 0, least] = amounts.split(' ').map(Number)
    return type === 'Postpaid' ? [[services[index]!.requestId, { due, least }]] : []
  }),
)

const options: Option[] = readTable(serviceTable).flatMap(([, , type, prices = ''], index) => {
  const service = services[index]!
  return (type === 'Prepaid' ? prices : '')
    .split(' ')
    .filter(Boolean)
    .map((price) => {
      const identifier = `${service.serviceType}_${price}`
      const dinars = Number(price) / 1000
      return {
        requestId: recordId(`option ${service.requestId} ${price}`),
        billerServicesRQid: service.requestId,
        name: both(`${dinars} JOD`, `${dinars} د.أ`),
        price: Number(price),
        identifier,
        billerServices: [service],
      }
    })
})

export default defineArea({
  seed: () => ({ bills: { categories, billers, services, options, usual } }),

  rest: {
    'GET Categories/Get': entityList((state) => state.bills.categories),
    'GET Billers/Get': entityList((state) => state.bills.billers),
    'GET BillerServices/Get': entityList((state) => state.bills.services),
    'GET ServiceOptions/Get': entityList((state) => state.bills.options),
  },
})
