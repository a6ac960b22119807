import { isRTL } from '../../i18n'

/** The catalogue of cashback writes its names in a way of its own. */
export const nameOf = (named?: { nameEn: string; nameAr: string }) =>
  named?.[isRTL() ? 'nameAr' : 'nameEn'] ?? ''

/** "5.00" as "5%". What is no number stays as it came. */
export const percentText = (cashback: string) =>
  `${cashback && !Number.isNaN(Number(cashback)) ? Number(cashback) : cashback}%`
