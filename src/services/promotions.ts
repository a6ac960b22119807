import {
  bothLanguages,
  nonEmptyText,
  flag,
  or,
  record,
  optionalText,
  optionalBothLanguages,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

export const promotion = record({
  name: bothLanguages,
  description: optionalBothLanguages,
  address: optionalBothLanguages,
  mainImage: optionalText,
  /** The partner's logo. */
  extraImage: optionalText,
  mobileNumber: optionalText,
  categoryRQid: optionalText,
  /** For holders of a pro card. */
  isPro: or(flag, false),
  /** Also shown on the home page. */
  isInMain: or(flag, false),
})
export type PromotionEntry = ReadBy<typeof promotion>

export const promotionCategory = record({
  requestId: nonEmptyText,
  name: optionalBothLanguages,
  mainImage: optionalText,
  isPro: or(flag, false),
})
export type PromotionCategory = ReadBy<typeof promotionCategory>

type Query = { categoryId: string; pageSize: number }

/** The promotions of a category, or all promotions without a category. */
export const getPromotions = ({ categoryId, pageSize }: Query) =>
  CrudService.Get('Promotions', promotion, {}, 0, pageSize, categoryId)

/** The category that the voucher screens show. */
const voucherCategory = '637826817643078977'
export const getVoucherPromotions = () =>
  getPromotions({ categoryId: voucherCategory, pageSize: 10 })

export const getPromotionCategories = () =>
  CrudService.Get('PromotionCategories', promotionCategory, {}, 0, 10)
