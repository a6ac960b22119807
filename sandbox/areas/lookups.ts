import { countryDialCodes } from '../../src/utils/countryDialCodes'
import { alpha2Of } from '../../src/utils/flags'
import { defineArea, openService } from '../define'
import { listService, lookup } from '../lookup'
import { both } from '../texts'

export const countryName = {
  english: new Intl.DisplayNames('en', { type: 'region' }),
  arabic: new Intl.DisplayNames('ar', { type: 'region' }),
}

/** All countries by their three-letter codes. */
const countries = [...new Set(countryDialCodes.map(({ code }) => code))].map((Value) => {
  const region = alpha2Of(Value)
  return {
    Value,
    Txt: both(countryName.english.of(region)!, countryName.arabic.of(region)!),
  }
})

export const cities = lookup(`
  1  | Amman     | عمّان
  2  | Irbid     | إربد
  3  | Zarqa     | الزرقاء
  4  | Al-Mafraq | المفرق
  5  | Ajloun    | عجلون
  6  | Jerash    | جرش
  7  | Balqa     | البلقاء
  8  | As-Salt   | السلط
  9  | Madaba    | مأدبا
  10 | Karak     | الكرك
  11 | Tafilah   | الطفيلة
  12 | Ma'an     | معان
  13 | Aqaba     | العقبة
  14 | Petra     | البتراء
  15 | Rusaifa   | الرصيفة
  16 | Ramtha    | الرمثا
`)

const residencyReasons = lookup(`
  1 | Work             | عمل
  2 | Study            | دراسة
  3 | Family           | لمّ شمل
  4 | Investment       | استثمار
  5 | Refuge           | لجوء
  6 | Medical care     | علاج
`)

export const walletPurposes = lookup(`
  1 | Salary                     | استلام الراتب
  2 | Bills and purchases        | دفع الفواتير والمشتريات
  3 | Sending money to family    | إرسال المال إلى العائلة
  4 | Saving                     | الادخار
  5 | Business payments          | مدفوعات تجارية
  6 | Study costs                | مصاريف الدراسة
  7 | Aid and allowances         | معونات ومخصصات
`)

export const workNatures = lookup(`
  1  | Accounting and finance   | محاسبة ومالية
  2  | Agriculture              | زراعة
  3  | Construction             | إنشاءات
  4  | Education                | تعليم
  5  | Engineering              | هندسة
  6  | Health care              | رعاية صحية
  7  | Hospitality and tourism  | ضيافة وسياحة
  8  | Information technology   | تكنولوجيا المعلومات
  9  | Law                      | محاماة
  10 | Manufacturing            | صناعة
  11 | Military and security    | جيش وأمن
  12 | Public service           | قطاع حكومي
  13 | Retail                   | تجارة تجزئة
  14 | Transport                | نقل
  15 | Own business             | عمل حر
`)

/** Further entries of the list of occupations. The client has these codes built in. */
const withoutWork = lookup(`
  Retired    | Retired    | متقاعد
  Unemployed | Unemployed | بلا عمل
`)

export const politicalPositions = lookup(`
  1 | Minister or former minister       | وزير أو وزير سابق
  2 | Member of parliament              | عضو مجلس نواب أو أعيان
  3 | Judge                             | قاضٍ
  4 | Senior officer                    | ضابط رفيع الرتبة
  5 | Ambassador                        | سفير
  6 | Head of a public company          | رئيس شركة حكومية
  7 | Relative or partner of one        | قريب أو شريك لأحدهم
`)

const occasions = lookup(`
  1 | Dinner out      | عشاء
  2 | Gift            | هدية
  3 | Trip            | رحلة
  4 | Rent            | إيجار
  5 | Wedding         | زفاف
  6 | Birthday        | عيد ميلاد
  7 | Household       | مصاريف البيت
  8 | Something else  | غير ذلك
`).map(({ Value, Txt }) => ({ ID: Value, Desc: Txt }))

const idTypes = lookup(`
  777 | National ID                     | هوية وطنية
  888 | Passport                        | جواز سفر
  444 | Children of Jordanian women     | أبناء الأردنيات
  555 | Temporary passport              | جواز سفر مؤقت
  333 | People of the Gaza Strip        | أبناء قطاع غزة
  666 | Refugee card                    | بطاقة لاجئ
`)

/** The ID types by nationality. All others can use a passport, or the ID for children of Jordanian mothers. */
const idTypesOf: Record<string, string[]> = {
  JOR: ['777'],
  PSE: ['888', '444', '555', '333'],
  SYR: ['888', '444', '666'],
  IRQ: ['888', '444', '666'],
}

export default defineArea({
  public: {
    VQ_GetAllCountries: listService(countries),
    VQ_GetNationality: listService(countries),
    VQ_GetPlace_of_Residency: listService(countries),
    VQ_GetCities: listService(cities.map(({ Value, Txt }) => ({ CityID: Value, CityDesc: Txt }))),
    VQ_GetResidancyReason: listService(residencyReasons),
    VQ_GetWalletpurpose: listService(walletPurposes),
    VQ_GetWorkNature: listService([...workNatures, ...withoutWork]),
    VQ_GetPEPLIST: listService(politicalPositions),
    VQ_TR_GetOccasionsList: listService(occasions),
    VQ_GetIDTypeByNationality: openService(
      'LanguageID NationalityCode?',
      ({ params }) => {
        const { NationalityCode } = params
        const offered = (NationalityCode && idTypesOf[NationalityCode]) || ['888', '444']
        return idTypes.filter(({ Value }) => !NationalityCode || offered.includes(Value))
      },
      { success: 'data' },
    ),
  },
})
