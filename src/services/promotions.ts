import { bothLanguages, filled, flag, or, record, word, words, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

export const promotion = record({
  name: bothLanguages,
  description: words,
  address: words,
  mainImage: word,
  /** The partner's logo. */
  extraImage: word,
  mobileNumber: word,
  categoryRQid: word,
  /** For holders of a pro card. */
  isPro: or(flag, false),
  /** Also shown on the home page. */
  isInMain: or(flag, false),
})
export type PromotionEntry = ReadBy<typeof promotion>

export const promotionCategory = record({
  requestId: filled,
  name: bothLanguages,
  mainImage: word,
  isPro: or(flag, false),
})
export type PromotionCategory = ReadBy<typeof promotionCategory>

type Query = { categoryId: string; pageSize: number }

/** The promotions of a category, or of all without one. */
export const getPromotions = ({ categoryId, pageSize }: Query) =>
  CrudService.Get('Promotions', promotion, {}, 0, pageSize, categoryId)

/** The category that the voucher screens show. */
const voucherCategory = '637826817643078977'
export const getVoucherPromotions = () =>
  getPromotions({ categoryId: voucherCategory, pageSize: 10 })

export const getPromotionCategories = () =>
  CrudService.Get('PromotionCategories', promotionCategory, {}, 0, 10)
