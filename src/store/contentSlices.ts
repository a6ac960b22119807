import type { LocalizedText } from '../i18n'
import { CrudService } from '../services/CrudService'
import { privateService } from '../services/defineService'
import { httpClient, type RestEnvelope } from '../services/httpClient'
import { codeOf } from '../utils/codeOf'
import { contentOf, itemsOf } from './payloads'
import { fetchSlice } from './slices'

export type DigitalVoucherRegion = { requestId: string; code: string; name: LocalizedText }
export type DigitalVoucher = {
  requestId: string
  name: LocalizedText
  description: LocalizedText
  price: number | string
  denominationId: string
  mainImage: string
  coverImage: string
  logoImage: string
  isAvailable: boolean
  digitalVoucherRegions?: DigitalVoucherRegion
  digitalVoucherProviderRQid: string
}
export type DigitalVoucherCategory = {
  requestId: string
  code: string
  name: LocalizedText
  digitalVouchers?: DigitalVoucher[]
}
export type DigitalVoucherProvider = {
  requestId: string
  code: string
  name: LocalizedText
  mainImage: string
  digitalVoucherRegionRQid: string
}
export type VoucherPurchaseRecord = {
  Vouher_Name: string
  Vouher_Desc: LocalizedText
  TS: string
  Voucher_final_Price: number | string
  /** "1": bought as a gift. */
  Is_gift: string
  MSDIN: string
  Email: string
  Vouher_Serial: string
  Vouher_Code: string
  Note: string
}
export type VoucherHistory = {
  PurchaseData?: VoucherPurchaseRecord[]
  GiftData?: VoucherPurchaseRecord[]
}
export type PromotionEntry = {
  name: LocalizedText
  description: LocalizedText
  address: LocalizedText
  mainImage: string
  extraImage: string
  mobileNumber: string
  workingHours: unknown[]
  categoryRQid: string
  isPro: boolean
  isInMain: boolean
}
export type PromotionCategory = {
  requestId: string
  name: LocalizedText
  mainImage: string
  isPro: boolean
}
export type Banner = {
  requestId: string
  categoryRQid: string
  mainImage: string
  selectorBannerShownIns?: { value: string }[]
}
export type TermsEntry = { title: LocalizedText; description: LocalizedText }

/** The operator's own amounts, and what the two other networks sell. */
export type Topups = {
  voza?: { type: string; amount: number | string; taxedAmount: number | string }[]
  orange?: TopupService[]
  umniah?: TopupService[]
}
export type TopupService = {
  serviceName: LocalizedText
  serviceType: string
  code: string
  servicesOptions: { name: LocalizedText; identifier: string }[]
}

const rowsOfEntity = async <Row>(
  entity: string,
  { pageSize = 1000, search = '', selector = '', sortingField = 'Created' } = {},
) => itemsOf(await CrudService.Get<Row>(entity, { sortingField }, 0, pageSize, search, selector))

export const fetchVozaVouchers = fetchSlice('vouchers', 'VozaVouchers/fetchVozaVouchers', {
  field: 'Vouchers',
  initial: [] as unknown[],
  call: () => rowsOfEntity('VozaVouchers', { sortingField: 'Amount' }),
})

export const fetchDigitalVoucherCategories = fetchSlice(
  'digitalVoucherCategories',
  'DigitalVoucher/fetchDigitalVoucherCategories',
  {
    field: 'digitalVoucherCategories',
    initial: [] as DigitalVoucherCategory[],
    call: () => rowsOfEntity<DigitalVoucherCategory>('DigitalVoucherCategories'),
    dated: true,
  },
)

/** Takes the `requestId` of a category. */
export const fetchDigitalVoucherProviders = fetchSlice(
  'digitalVoucherProviders',
  'DigitalVoucher/fetchDigitalVoucherProviders',
  {
    field: 'digitalVoucherProviders',
    initial: [] as DigitalVoucherProvider[],
    call: (category: string) =>
      rowsOfEntity<DigitalVoucherProvider>('DigitalVoucherProviders', { search: category }),
    dated: true,
  },
)

/** Takes the `requestId` of a provider. */
export const fetchDigitalVouchers = fetchSlice(
  'digitalVouchers',
  'DigitalVoucher/fetchDigitalVouchers',
  {
    field: 'digitalVouchers',
    initial: [] as DigitalVoucher[],
    call: (provider: string) =>
      rowsOfEntity<DigitalVoucher>('DigitalVouchers', { search: provider }),
    clears: true,
  },
)

export const fetchDigitalVoucherRegions = fetchSlice(
  'digitalVoucherRegions',
  'DigitalVoucher/fetchDigitalVoucherRegions',
  {
    field: 'digitalVoucherRegions',
    initial: [] as DigitalVoucherRegion[],
    call: () => rowsOfEntity<DigitalVoucherRegion>('DigitalVoucherRegions'),
    dated: true,
  },
)

export const fetchDigitalAllVouchers = fetchSlice(
  'allDigitalVoucher',
  'DigitalVoucher/fetchDigitalAllVouchers',
  {
    field: 'allDigitalVouchers',
    initial: [] as DigitalVoucher[],
    call: ({ limit, searchText }: { limit?: number; searchText?: string }) =>
      rowsOfEntity<DigitalVoucher>('DigitalVouchers', {
        pageSize: limit,
        search: searchText,
        selector: '-1',
      }),
    clears: true,
  },
)

/** Takes the holder's wallet number. */
export const fetchDigitalVoucherHistory = fetchSlice(
  'digitalVoucherHistory',
  'DigitalVoucher/fetchDigitalVoucherHistory',
  {
    field: 'digitalVoucherHistory',
    initial: {} as VoucherHistory,
    call: privateService<{ MSISDN?: string }, VoucherHistory | null>(
      'VQ_GetVoucherTypesTransHistory',
      'TL',
    ),
    map: (reply) => reply?.Data ?? {},
    clears: true,
    ofHolder: true,
  },
)

export const fetchMainPromotions = fetchSlice('mainPromotions', 'MainScreen/fetchMainPromotions', {
  field: 'mainPromotions',
  initial: [] as PromotionEntry[],
  call: ({ categoryId, pageSize }: { categoryId: string; pageSize: number }) =>
    rowsOfEntity<PromotionEntry>('Promotions', { pageSize, search: categoryId }),
  clears: true,
})

/** The promotion category that the voucher screens show. */
const voucherPromotionCategory = '637826817643078977'

export const fetchVoucherPromotions = fetchSlice(
  'voucherPromotions',
  'DigitalVouchers/fetchVoucherPromotions',
  {
    field: 'voucherPromotions',
    initial: [] as PromotionEntry[],
    call: () =>
      rowsOfEntity<PromotionEntry>('Promotions', {
        pageSize: 10,
        search: voucherPromotionCategory,
      }),
    dated: true,
  },
)

export const fetchPromotionCategories = fetchSlice(
  'promotionCategories',
  'Promotions/fetchPromotionCategories',
  {
    field: 'promotionCategories',
    initial: [] as PromotionCategory[],
    call: () => rowsOfEntity<PromotionCategory>('PromotionCategories', { pageSize: 10 }),
  },
)

export const fetchAllBanares = fetchSlice('banares', 'MainScreen/fetchAllBanares', {
  field: 'banares',
  initial: [] as Banner[],
  call: () => rowsOfEntity<Banner>('Banners', { pageSize: 10 }),
})

/**
 * The terms of one screen. Every terms view shares this list, which keeps the last screen's terms
 * until the reply is there: a view shows what its own dispatch resolved to.
 */
export const fetchTermsAndConditions = fetchSlice(
  'terms',
  'TermsAndConditions/fetchTermsAndConditions',
  {
    field: 'termsAndConditions',
    initial: [] as TermsEntry[],
    call: async ({ screenName, screenType }: { screenName: string; screenType: string }) =>
      itemsOf(
        await httpClient.post<RestEnvelope<{ items: TermsEntry[] }>>(
          'TermsAndConditions/TermsWithScreenName',
          { requestObj: { screenName, screenType: codeOf(screenType) } },
        ),
      ),
  },
)

export const fetchTopups = fetchSlice('topups', 'Topups/fetchTopups', {
  field: 'Topups',
  initial: {} as Topups,
  call: async () =>
    contentOf(
      await httpClient.post<RestEnvelope<Topups | null>>('VozaVouchers/GetTopups', {}),
      {} as Topups,
    ),
  freshFor24Hours: (topups) => topups.orange ?? [],
})
