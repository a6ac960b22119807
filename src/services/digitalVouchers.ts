import { shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  bothLanguages,
  nonEmptyText,
  flag,
  or,
  record,
  rows,
  someLists,
  optionalText,
  optionalBothLanguages,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

export const digitalVoucherRegion = record({
  requestId: nonEmptyText,
  code: optionalText,
  name: bothLanguages,
})
export type DigitalVoucherRegion = ReadBy<typeof digitalVoucherRegion>

export const digitalVoucher = record({
  requestId: nonEmptyText,
  name: bothLanguages,
  description: optionalBothLanguages,
  /** In dinars, as the server writes it. */
  price: nonEmptyText,
  denominationId: optionalText,
  mainImage: optionalText,
  coverImage: optionalText,
  logoImage: optionalText,
  isAvailable: or(flag, false),
  digitalVoucherRegions: or(digitalVoucherRegion, undefined),
  digitalVoucherProviderRQid: optionalText,
})
export type DigitalVoucher = ReadBy<typeof digitalVoucher>

export const digitalVoucherCategory = record({
  requestId: nonEmptyText,
  /** "-100" is the category that opens the search. */
  code: optionalText,
  name: bothLanguages,
  digitalVouchers: or(rows(digitalVoucher), []),
})
export type DigitalVoucherCategory = ReadBy<typeof digitalVoucherCategory>

export const digitalVoucherProvider = record({
  requestId: nonEmptyText,
  code: optionalText,
  name: bothLanguages,
  mainImage: optionalText,
  digitalVoucherRegionRQid: optionalText,
})
export type DigitalVoucherProvider = ReadBy<typeof digitalVoucherProvider>

/** Member names are the server's, including its spelling mistakes. */
const purchase = record({
  Vouher_Name: optionalText,
  Vouher_Desc: optionalBothLanguages,
  TS: optionalText,
  Voucher_final_Price: optionalText,
  /** "1": bought as a gift. */
  Is_gift: or(flag, false),
  MSDIN: optionalText,
  Email: optionalText,
  Vouher_Serial: optionalText,
  Vouher_Code: optionalText,
  Note: optionalText,
})
export type VoucherPurchaseRecord = ReadBy<typeof purchase>

/** The vouchers that the holder has bought and those given to others. */
export const voucherHistory = someLists({ PurchaseData: rows(purchase), GiftData: rows(purchase) })

export const getDigitalVoucherCategories = () =>
  CrudService.Get('DigitalVoucherCategories', digitalVoucherCategory)

/** The providers of a category, by its `requestId`. */
export const getDigitalVoucherProviders = (category: string) =>
  CrudService.Get('DigitalVoucherProviders', digitalVoucherProvider, {}, 0, 1000, category)

/** The vouchers of a provider, by its `requestId`. */
export const getDigitalVouchers = (provider: string) =>
  CrudService.Get('DigitalVouchers', digitalVoucher, {}, 0, 1000, provider)

export const getDigitalVoucherRegions = () =>
  CrudService.Get('DigitalVoucherRegions', digitalVoucherRegion)

type Search = { limit?: number; searchText?: string }
export const searchDigitalVouchers = ({ limit, searchText }: Search) =>
  CrudService.Get('DigitalVouchers', digitalVoucher, {}, 0, limit, searchText, '-1')

export const getDigitalVoucherHistory = shows(
  ['transactions'],
  privateService('VQ_GetVoucherTypesTransHistory', 'TL', ['MSISDN'], voucherHistory, {
    success: 'data',
  }),
)
