import { shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  bothLanguages,
  filled,
  flag,
  or,
  record,
  rows,
  word,
  words,
  Unreadable,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

export const digitalVoucherRegion = record({ requestId: filled, code: word, name: bothLanguages })
export type DigitalVoucherRegion = ReadBy<typeof digitalVoucherRegion>

export const digitalVoucher = record({
  requestId: filled,
  name: bothLanguages,
  description: words,
  /** In dinars, as the server writes it. */
  price: filled,
  denominationId: word,
  mainImage: word,
  coverImage: word,
  logoImage: word,
  isAvailable: or(flag, false),
  digitalVoucherRegions: or(digitalVoucherRegion, undefined),
  digitalVoucherProviderRQid: word,
})
export type DigitalVoucher = ReadBy<typeof digitalVoucher>

export const digitalVoucherCategory = record({
  requestId: filled,
  /** "-100" leads to the search. */
  code: word,
  name: bothLanguages,
  digitalVouchers: or(rows(digitalVoucher), []),
})
export type DigitalVoucherCategory = ReadBy<typeof digitalVoucherCategory>

export const digitalVoucherProvider = record({
  requestId: filled,
  code: word,
  name: bothLanguages,
  mainImage: word,
  digitalVoucherRegionRQid: word,
})
export type DigitalVoucherProvider = ReadBy<typeof digitalVoucherProvider>

/** The member names are the server's, its spelling included. */
const purchase = record({
  Vouher_Name: word,
  Vouher_Desc: words,
  TS: word,
  Voucher_final_Price: word,
  /** "1": bought as a gift. */
  Is_gift: word,
  MSDIN: word,
  Email: word,
  Vouher_Serial: word,
  Vouher_Code: word,
  Note: word,
})
export type VoucherPurchaseRecord = ReadBy<typeof purchase>

const purchases = record({ PurchaseData: rows(purchase), GiftData: rows(purchase) })
type VoucherHistory = ReadBy<typeof purchases>

/** What the holder bought, and what was given to others. One list may be missing, but not both. */
export const voucherHistory: Read<VoucherHistory> = (data) => {
  const read = purchases(data)
  if (!('PurchaseData' in Object(data) || 'GiftData' in Object(data)))
    throw new Unreadable('no history')
  return read
}
export const noVoucherHistory: VoucherHistory = { PurchaseData: [], GiftData: [] }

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
  privateService('VQ_GetVoucherTypesTransHistory', 'TL', ['MSISDN'], (data) =>
    data == null ? noVoucherHistory : voucherHistory(data),
  ),
)
