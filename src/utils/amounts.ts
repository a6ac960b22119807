import { isRTL, t } from '../i18n'
import { arabicToEnglishNumbers } from './inputRules'

/** An amount in whole fils, thousandths of a dinar. NaN is an unknown amount. */
export type Fils = number

/** Parses an amount from the server or from a validated field: "1,250.5" is 1250500. */
export function toFils(amount?: string | number | null): Fils {
  const text = arabicToEnglishNumbers(String(amount ?? '').trim())
  const isAmount = /^-?(\d{1,3}(,\d{3})+|\d+)?(\.\d*)?$/.test(text) && /\d/.test(text)
  return isAmount ? Math.round(Number(text.replaceAll(',', '')) * 1000) : NaN
}

/** Formats an amount for display: "1,250.500". */
export const dinars = (fils: Fils) =>
  Number.isNaN(fils) ? '—' : (fils / 1000).toFixed(3).replace(/\B(?=(\d{3})+\.)/g, ',')

/** The same without zeros at the end: "1,250.5". */
export const shortDinars = (fils: Fils) => dinars(fils).replace(/\.?0+$/, '')

/** An amount as the server wrote it, with commas and without the digits after the third decimal: "-1,234.5". */
export const sentDinars = (amount: string) =>
  amount
    .replace(/(\.\d{3}).*/, '$1')
    .replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ','))

/** Formats an amount for the server: "1250.5". An unknown one is empty. */
export const plainDinars = (fils: Fils) => (Number.isNaN(fils) ? '' : String(fils / 1000))

/** The same with all three decimals: "1250.500". */
export const exactDinars = (fils: Fils) => (Number.isNaN(fils) ? '' : (fils / 1000).toFixed(3))

/** An amount for the server, written as the server has quoted the amount, unless it has changed since. */
export const asQuoted = (fils: Fils, quoted = '') =>
  toFils(quoted) === fils ? quoted : plainDinars(fils)

/**
 * Formats a number that stands beside its currency. In Arabic the number is to the left of the
 * currency, while its sign and digits keep their left-to-right order: the direction marks do both.
 */
export const figure = (text: string) => (isRTL() ? `\u200F\u2066${text}\u2069` : text)

/** A name or title inside an Arabic sentence, whose order its letters and brackets would otherwise change. */
export const isolated = (text: string) => (isRTL() ? `\u2068${text}\u2069` : text)

/** A number with its currency, for sentences. A no-break space keeps both on one line. */
export const withCurrency = (text: string) => `${figure(text)}\u00A0${t('currency').trim()}`

export const money = (fils: Fils) => withCurrency(dinars(fils))
export const shortMoney = (fils: Fils) => withCurrency(shortDinars(fils))
