import { isRTL, t } from '../i18n'
import { arabicToEnglishNumbers, doubleRegEx, doubleReplaceRegEx } from './inputRules'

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

/** Formats an amount for the server: "1250.5". An unknown one is empty. */
export const plainDinars = (fils: Fils) => (Number.isNaN(fils) ? '' : String(fils / 1000))

/**
 * Formats a number that stands beside its currency. In Arabic the number is to the left of the
 * currency, while its sign and digits keep their left-to-right order: the direction marks do both.
 */
export const figure = (text: string) => (isRTL() ? `\u200F\u2066${text}\u2069` : text)

/** A number with its currency, for sentences. A no-break space keeps both on one line. */
export const withCurrency = (text: string) => `${figure(text)}\u00A0${t('currency').trim()}`

export const money = (fils: Fils) => withCurrency(dinars(fils))

export type AmountCheck = {
  isError: boolean
  /** In the current language; empty when there is no error. */
  errorMsg: string
  /** The text that the field shows: Latin digits and at most one decimal point. */
  number: string
}

/** Limits the digits before and after the decimal point. */
export function ConTwoDecDigit(amount: string, integerDigits = 5, decimals = 3) {
  const [whole = '', fraction] = amount.split('.')
  if (!whole && fraction !== undefined) return '0' + amount.slice(0, integerDigits)
  const integer = whole.slice(0, integerDigits)
  if (fraction === undefined) return integer
  return `${integer.replace(/^0(?=.)/, '')}.${fraction.slice(0, decimals)}`
}

/** Adds the zero before a leading decimal point: ".5" becomes "0.5". */
export function getCorrectNumber(amount: string) {
  const [whole, fraction] = amount.split('.')
  return !whole && fraction !== undefined ? `0.${fraction}` : amount
}

/** Drops a second decimal point and everything after it. */
const dropSecondPoint = (text: string) => text.split('.').slice(0, 2).join('.')

/**
 * Replaces other decimal separators, typed or pasted, by a point. A comma counts as a thousands
 * separator only when it can be nothing else: in "1,000.500" and "1,000,000", but not in "1,500",
 * unless the amount takes no decimals.
 */
function normaliseSeparators(text: string, decimals: number) {
  const latin = text.replaceAll('\u066C', '').replaceAll('\u066B', '.').replaceAll('،', ',')
  const isGrouped = decimals
    ? /^\D*\d{1,3}(,\d{3})+(,\d{3}|\.\d*)\D*$/.test(latin)
    : /^\D*\d{1,3}(,\d{3})+(\.\d*)?\D*$/.test(latin)
  return latin.replaceAll(',', isGrouped ? '' : '.')
}

/** Cleans and validates an amount while it is typed. An empty or unknown balance is not compared. */
export function validateAmount(
  typed: string,
  balance: string | number = 0,
  integerDigits = 5,
  decimals = 3,
): AmountCheck {
  const latin = normaliseSeparators(arabicToEnglishNumbers(typed), decimals)
  const cleaned = dropSecondPoint(doubleReplaceRegEx(latin))
  const number = ConTwoDecDigit(getCorrectNumber(cleaned), integerDigits, decimals)

  let errorMsg = ''
  if (!doubleRegEx(number) || typed === '0') errorMsg = t('CorporateFlow.PleaseEnterCorrectAmount')
  else if (balance !== '' && Number(number) > Number(balance))
    errorMsg = t('TransferMoney.CheckBalance')
  return { isError: errorMsg !== '', errorMsg, number }
}

/**
 * Validates an amount without comparing it with a balance. The second parameter is ignored: it
 * keeps the signature of `validateAmount`.
 */
export const validateAmountWithoutBalance = (
  typed: string,
  _balance?: unknown,
  integerDigits?: number,
  decimals?: number,
) => validateAmount(typed, '', integerDigits, decimals)
