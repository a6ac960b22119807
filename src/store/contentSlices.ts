import { banner, getBanners } from '../services/banners'
import { or, rows } from '../services/core/read'
import {
  digitalVoucher,
  digitalVoucherCategory,
  digitalVoucherProvider,
  digitalVoucherRegion,
  getDigitalVoucherCategories,
  getDigitalVoucherHistory,
  getDigitalVoucherProviders,
  getDigitalVoucherRegions,
  getDigitalVouchers,
  searchDigitalVouchers,
  voucherHistory,
} from '../services/digitalVouchers'
import {
  getPromotionCategories,
  getPromotions,
  getVoucherPromotions,
  promotion,
  promotionCategory,
} from '../services/promotions'
import { getTerms, termsEntry } from '../services/terms'
import { getTopups, getVozaVouchers, topups, vozaTopup } from '../services/topups'
import { fetchSlice } from './slices'

export const fetchVozaVouchers = fetchSlice('vouchers', 'VozaVouchers/fetchVozaVouchers', {
  field: 'Vouchers',
  data: rows(vozaTopup),
  call: getVozaVouchers,
})

export const fetchDigitalVoucherCategories = fetchSlice(
  'digitalVoucherCategories',
  'DigitalVoucher/fetchDigitalVoucherCategories',
  {
    field: 'digitalVoucherCategories',
    data: rows(digitalVoucherCategory),
    call: getDigitalVoucherCategories,
    dated: true,
  },
)

/** Takes the `requestId` of a category. */
export const fetchDigitalVoucherProviders = fetchSlice(
  'digitalVoucherProviders',
  'DigitalVoucher/fetchDigitalVoucherProviders',
  {
    field: 'digitalVoucherProviders',
    data: rows(digitalVoucherProvider),
    call: getDigitalVoucherProviders,
    dated: true,
  },
)

/** Takes the `requestId` of a provider. */
export const fetchDigitalVouchers = fetchSlice(
  'digitalVouchers',
  'DigitalVoucher/fetchDigitalVouchers',
  { field: 'digitalVouchers', data: rows(digitalVoucher), call: getDigitalVouchers, clears: true },
)

export const fetchDigitalVoucherRegions = fetchSlice(
  'digitalVoucherRegions',
  'DigitalVoucher/fetchDigitalVoucherRegions',
  {
    field: 'digitalVoucherRegions',
    data: rows(digitalVoucherRegion),
    call: getDigitalVoucherRegions,
    dated: true,
  },
)

export const fetchDigitalAllVouchers = fetchSlice(
  'allDigitalVoucher',
  'DigitalVoucher/fetchDigitalAllVouchers',
  {
    field: 'allDigitalVouchers',
    data: rows(digitalVoucher),
    call: searchDigitalVouchers,
    clears: true,
  },
)

/** Takes the holder's wallet number. */
export const fetchDigitalVoucherHistory = fetchSlice(
  'digitalVoucherHistory',
  'DigitalVoucher/fetchDigitalVoucherHistory',
  {
    field: 'digitalVoucherHistory',
    data: or(voucherHistory, { PurchaseData: [], GiftData: [] }),
    call: getDigitalVoucherHistory,
    clears: true,
    ofHolder: true,
  },
)

export const fetchMainPromotions = fetchSlice('mainPromotions', 'MainScreen/fetchMainPromotions', {
  field: 'mainPromotions',
  data: rows(promotion),
  call: getPromotions,
  clears: true,
})

export const fetchVoucherPromotions = fetchSlice(
  'voucherPromotions',
  'DigitalVouchers/fetchVoucherPromotions',
  {
    field: 'voucherPromotions',
    data: rows(promotion),
    call: getVoucherPromotions,
    dated: true,
  },
)

export const fetchPromotionCategories = fetchSlice(
  'promotionCategories',
  'Promotions/fetchPromotionCategories',
  {
    field: 'promotionCategories',
    data: rows(promotionCategory),
    call: getPromotionCategories,
  },
)

export const fetchAllBanares = fetchSlice('banares', 'MainScreen/fetchAllBanares', {
  field: 'banares',
  data: rows(banner),
  call: getBanners,
})

/**
 * The terms of one screen. All terms pages share this slice, which holds the terms of the previous
 * screen until the answer comes: a page has to show the answer of its own dispatch.
 */
export const fetchTermsAndConditions = fetchSlice(
  'terms',
  'TermsAndConditions/fetchTermsAndConditions',
  { field: 'termsAndConditions', data: rows(termsEntry), call: getTerms },
)

export const fetchTopups = fetchSlice('topups', 'Topups/fetchTopups', {
  field: 'Topups',
  data: or(topups, { voza: [], orange: [], umniah: [] }),
  call: getTopups,
  freshFor24Hours: ({ orange }) => orange,
})
