import { t } from '../i18n'
import { decimalSeparator } from '../platform/decimalSeparator'
import { arabicToEnglishNumbers, doubleRegEx, doubleReplaceRegEx, isOneKeyMore } from './inputRules'

export type AmountCheck = {
  isError: boolean
  /** In the current language; empty when there is no error. */
  errorMsg: string
  /** The text that the field shows: Latin digits and at most one decimal point. */
  number: string
}

/**
 * Limits the digits before and after the decimal point. A second point and everything after it are
 * dropped, and so are leading zeros, except for the one in "0.5".
 */
function limitDigits(amount: string, integerDigits: number, decimals: number) {
  const [whole = '', fraction] = amount.split('.')
  const integer = whole.replace(/^0+(?=\d)/, '').slice(0, integerDigits)
  return fraction === undefined ? integer : `${integer || '0'}.${fraction.slice(0, decimals)}`
}

const DINARS = /^(j|d|jds?|jods?|dinars?|jordanian|د|أ|ا|دينارا?|دنانير|[أا]ردنية?)$/i

/** Whether a text may be in another unit than dinars, as "500 fils" and "50 USD" are. */
const hasOtherUnit = (text: string) =>
  /[$€£¥₪]/.test(text) ||
  !!text.match(/[A-Za-z\u0621-\u064A]+/g)?.some((word) => !DINARS.test(word))

/**
 * Replaces Arabic digits and separators by Latin ones, and removes words with the point that ends them:
 * "JD. 50" isn't ".50".
 */
const latinOf = (text: string) =>
  (hasOtherUnit(text) ? '' : arabicToEnglishNumbers(text))
    .replace(/[A-Za-z\u0621-\u064A]+\.?/g, '')
    .replaceAll('\u066C', '')
    .replaceAll('\u066B', '.')
    .replaceAll('،', ',')

/**
 * Replaces commas by decimal points, unless they separate thousands. A single comma before three digits
 * may do either, as in "1,500": there the phone's region decides.
 */
function normaliseCommas(latin: string) {
  const isGrouped =
    decimalSeparator() === ','
      ? /^\D*[1-9]\d{0,2}(,\d{3})+(,\d{3}|\.\d*)\D*$/.test(latin)
      : /^\D*[1-9]\d{0,2}(,\d{3})+(\.\d*)?\D*$/.test(latin)
  return latin.replaceAll(',', isGrouped ? '' : '.')
}

/** Cleans and validates an amount while it is typed. An empty or unknown balance is not compared. */
export function validateAmount(
  typed: string,
  balance: string | number = 0,
  integerDigits = 5,
  decimals = 3,
): AmountCheck {
  const cleaned = doubleReplaceRegEx(normaliseCommas(latinOf(typed)))
  const number = limitDigits(cleaned, integerDigits, decimals)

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

/** The text of a field for amounts, while it is typed. */
export type AmountText = {
  shown: string
  /** The amount that the text stands for so far. */
  value: string
  /** The text with the commas that may still turn out to separate thousands. */
  typed: string
}

/** Whether every comma may separate thousands, once the last group is complete. */
const mayBeGrouped = (latin: string) => /^[1-9]\d{0,2}(,\d{3})*(,\d{0,3}|,\d{3}\.\d*)$/.test(latin)

/**
 * The text of a field after a change. An amount means the same whether it is pasted or typed key by
 * key, although "1,500" is "1,5" on the way. A text that isn't an amount of dinars or has too many digits
 * changes nothing: without them it would be another amount.
 */
export function changeAmountText(
  before: AmountText,
  text: string,
  integerDigits = 5,
  decimals?: number,
): AmountText {
  if (hasOtherUnit(text)) return before
  const isLonger = text.startsWith(before.shown)
  const longer = isLonger ? before.typed + text.slice(before.shown.length) : text
  const typed = [longer, text].map(latinOf).find(mayBeGrouped)
  // Without decimals an incomplete group is shown as typed, but doesn't count yet.
  const [group = ''] = (decimals === 0 && typed && /,\d{0,2}$/.exec(typed)) || []
  // The typed text may be longer than the shown one, by a point after which no decimals are taken.
  const plain = before.typed.startsWith(before.shown) ? longer : text
  const counted = typed ? typed.slice(0, typed.length - group.length) : plain
  const { number } = validateAmountWithoutBalance(counted, '', Infinity, decimals)
  // Nor may a digit that is put into the middle of a full amount push out the last one.
  const complete = validateAmountWithoutBalance(counted, '', Infinity, Infinity).number
  const isTooLong =
    text.length > before.shown.length && complete.split('.')[0]!.length > integerDigits
  if (isTooLong || (number !== complete && isOneKeyMore(text, before.shown)))
    return { ...before, shown: before.value }
  const value = number.replace(/\.$/, '')
  const shown = counted.endsWith('.') ? number : value
  return { shown: shown + group, value, typed: typed ?? number }
}
