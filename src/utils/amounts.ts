import { isRTL, t } from '../i18n'
import { arabicToEnglishNumbers, doubleRegEx, doubleReplaceRegEx } from './inputRules'

/** Money in whole fils, a thousandth of a dinar each. NaN is an unknown amount. */
export type Fils = number

/** Reads an amount of the server's or of a checked field: "1,250.5" is 1250500. */
export function toFils(amount?: string | number | null): Fils {
  const text = arabicToEnglishNumbers(String(amount ?? '').trim())
  const isAmount = /^-?(\d{1,3}(,\d{3})+|\d+)?(\.\d*)?$/.test(text) && /\d/.test(text)
  return isAmount ? Math.round(Number(text.replaceAll(',', '')) * 1000) : NaN
}

/** An amount as people read it: "1,250.500". */
export const dinars = (fils: Fils) =>
  Number.isNaN(fils) ? '—' : (fils / 1000).toFixed(3).replace(/\B(?=(\d{3})+\.)/g, ',')

/** An amount as the server takes it: "1250.5". An unknown one is empty. */
export const plainDinars = (fils: Fils) => (Number.isNaN(fils) ? '' : String(fils / 1000))

/**
 * A figure that stands beside its currency. In Arabic that is to the left of it, while the figure's
 * own sign and digits keep their order: the marks say so.
 */
export const figure = (text: string) => (isRTL() ? `\u200F\u2066${text}\u2069` : text)

/** A figure with its currency, for sentences. It stays on one line. */
export const withCurrency = (text: string) => `${figure(text)}\u00A0${t('currency').trim()}`

export const money = (fils: Fils) => withCurrency(dinars(fils))

export type AmountCheck = {
  isError: boolean
  /** In the current language; empty when there is no error. */
  errorMsg: string
  /** What the field shall show: Latin digits and at most one point. */
  number: string
}

/** Cuts an amount to the digits allowed before and after its point. */
export function ConTwoDecDigit(amount: string, integerDigits = 5, decimals = 3) {
  const [whole = '', fraction] = amount.split('.')
  if (!whole && fraction !== undefined) return '0' + amount.slice(0, integerDigits)
  const integer = whole.slice(0, integerDigits)
  if (fraction === undefined) return integer
  return `${integer.replace(/^0(?=.)/, '')}.${fraction.slice(0, decimals)}`
}

/** Completes a leading point: ".5" becomes "0.5". */
export function getCorrectNumber(amount: string) {
  const [whole, fraction] = amount.split('.')
  return !whole && fraction !== undefined ? `0.${fraction}` : amount
}

/** Typing a second point changes nothing; of a pasted text, what stands before it counts. */
const untilSecondPoint = (text: string) => text.split('.').slice(0, 2).join('.')

/**
 * Writes the decimal point as a point, whichever mark was typed or pasted for it. Commas group
 * thousands only where that is beyond doubt: in "1,000.500" and "1,000,000", but not in "1,500",
 * unless the amount takes no decimals.
 */
function withPoint(text: string, decimals: number) {
  const latin = text.replaceAll('\u066C', '').replaceAll('\u066B', '.').replaceAll('،', ',')
  const isGrouped = decimals
    ? /^\D*\d{1,3}(,\d{3})+(,\d{3}|\.\d*)\D*$/.test(latin)
    : /^\D*\d{1,3}(,\d{3})+(\.\d*)?\D*$/.test(latin)
  return latin.replaceAll(',', isGrouped ? '' : '.')
}

/** Cleans and checks an amount while it is typed. An empty or unknown balance is not compared. */
export function validateAmount(
  typed: string,
  balance: string | number = 0,
  integerDigits = 5,
  decimals = 3,
): AmountCheck {
  const latin = withPoint(arabicToEnglishNumbers(typed), decimals)
  const cleaned = untilSecondPoint(doubleReplaceRegEx(latin))
  const number = ConTwoDecDigit(getCorrectNumber(cleaned), integerDigits, decimals)

  let errorMsg = ''
  if (!doubleRegEx(number) || typed === '0') errorMsg = t('CorporateFlow.PleaseEnterCorrectAmount')
  else if (balance !== '' && Number(number) > Number(balance))
    errorMsg = t('TransferMoney.CheckBalance')
  return { isError: errorMsg !== '', errorMsg, number }
}

/** For amounts that no balance limits. The second argument stands where others pass a balance. */
export const validateAmountWithoutBalance = (
  typed: string,
  _balance?: unknown,
  integerDigits?: number,
  decimals?: number,
) => validateAmount(typed, '', integerDigits, decimals)
