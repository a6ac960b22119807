import { countryDialCodes } from '../../src/utils/countryDialCodes'
import { alpha2Of } from '../../src/utils/flags'
import { defineArea, openService } from '../define'
import { listService, lookup } from '../lookup'
import { cities, countryName, politicalPositions, walletPurposes, workNatures } from './lookups'

const JORDAN = '107'

/** These services return each text in both languages. */
const options = (rows: ReturnType<typeof lookup>) =>
  rows.map(({ Value, Txt }) => ({ txt_en: Txt.english, txt_ar: Txt.arabic, value: Value }))

const countries = [...new Map(countryDialCodes.map((row) => [row.id, row])).values()].map(
  ({ name, code, id }) => {
    const ISOCode2 = alpha2Of(code)
    return { txt_en: name, txt_ar: countryName.arabic.of(ISOCode2), value: id, ISOCode2 }
  },
)

const idTypes = options(
  lookup(`
    333 | Sons Of Gaza Strip       | أبناء قطاع غزة
    444 | Sons Of Jordanian Women  | أبناء الأردنيات
    555 | Temporary Passport Number | رقم جواز السفر المؤقت
    666 | Refugees                 | لاجئون
    777 | National Number          | الرقم الوطني
    888 | Passport Number          | رقم جواز السفر
  `),
)

const palestinians = ['Palestinian', 'Occupied Palestinian Territory']
const nameOf = (id: string) => countryDialCodes.find((row) => row.id === id)?.name ?? ''

function idTypesOf(nationality: string) {
  if (nationality === JORDAN) return ['777']
  const name = nameOf(nationality)
  if (palestinians.includes(name)) return ['333', '444', '555', '888']
  return name === 'Syrian Arab Republic' ? ['444', '666', '888'] : ['444', '888']
}

const documents = options(
  lookup(`
    1 | Residence permit      | إذن إقامة
    2 | Work permit           | تصريح عمل
    3 | Ministry service card | بطاقة الخدمة الخاصة
    4 | Passport              | جواز سفر
  `),
)

const purposeCategory = (id: string) =>
  Number(id) < 4
    ? { PurposeCatID: '1', PurposeCatDescEn: 'Personal', PurposeCatDescAr: 'شخصي' }
    : { PurposeCatID: '2', PurposeCatDescEn: 'Other', PurposeCatDescAr: 'أخرى' }

export default defineArea({
  public: {
    VQ_KYC_GetNationality: listService(countries),
    VQ_KYC_GetAllCountries_V2: listService(countries),
    VQ_KYC_GetIDTypeByNationality: openService(
      'LanguageID NationalityCode isResident=0|1',
      ({ params }) => {
        const offered = idTypesOf(params.NationalityCode)
        return idTypes.filter(({ value }) => offered.includes(value))
      },
      { success: 'data' },
    ),
    VQ_KYC_GetAdditionalIDType: openService(
      'LanguageID NationalityCode isResident=0|1 IDTypeID',
      ({ params }) =>
        documents.filter(({ value }) => (params.NationalityCode === JORDAN) === (value === '4')),
      { success: 'list' },
    ),
    VQ_KYC_GetCities: listService(options(cities)),
    VQ_KYC_GetWorkNature: listService(options(workNatures)),
    VQ_KYC_GetPEPLIST: listService(options(politicalPositions)),
    VQ_KYC_GetWalletpurpose: listService(
      walletPurposes.map(({ Value, Txt }) => ({
        PurposeID: Value,
        PurposeDescEn: Txt.english,
        PurposeDescAr: Txt.arabic,
        ...purposeCategory(Value),
      })),
    ),
  },
})
