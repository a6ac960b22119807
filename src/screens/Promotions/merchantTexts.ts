import { isRTL } from '../../i18n'

/** The name in the current language, for cashback records, whose member names differ from other lists. */
export const nameOf = (named?: { nameEn: string; nameAr: string }) =>
  named?.[isRTL() ? 'nameAr' : 'nameEn'] ?? ''

/** "5.00" as "5%". Texts that are no numbers stay unchanged. */
export const percentText = (cashback: string) =>
  `${cashback && !Number.isNaN(Number(cashback)) ? Number(cashback) : cashback}%`
