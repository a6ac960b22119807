import { t } from '../i18n'
import { arabicToEnglishNumbers, doubleRegEx, doubleReplaceRegEx } from './inputRules'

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

/** Cleans and checks an amount while it is typed. An empty balance is not compared. */
export function validateAmount(
  typed: string,
  balance: string | number = 0,
  integerDigits = 5,
  decimals = 3,
): AmountCheck {
  // A comma only groups thousands, but the Arabic decimal separator is a point: without it
  // twelve and a half would become 125.
  const latin = arabicToEnglishNumbers(typed).replaceAll('\u066B', '.')
  const cleaned = untilSecondPoint(doubleReplaceRegEx(latin))
  const number = ConTwoDecDigit(cleaned, integerDigits, decimals)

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
