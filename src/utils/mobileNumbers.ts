import { numberReplaceRegEx, withoutBlanks } from './inputRules'

export type Operator = 'Voza' | 'Orange' | 'Umniah'

export type MobileNumberCheck = {
  /** All digits that were typed. */
  mobileNumber: string
  /** The length of a complete number in the format that was begun, such as 12 for "962…". */
  length: number
  isError: boolean
  /** "Voza" while the number is wrong. */
  providerType: Operator
}

/**
 * The length of a number by its prefix. "9620" and "009620" are country codes with an extra trunk
 * zero, as in "+962 (0)79".
 */
const forms = [
  { head: '7', length: 9 },
  { head: '07', length: 10 },
  { head: '9620', length: 13 },
  { head: '962', length: 12 },
  { head: '009620', length: 15 },
]
const longest = 14

const lengthOf = (number: string) =>
  forms.find(({ head }) => number.startsWith(head))?.length ?? longest

const operators: Record<string, Operator> = { '79': 'Voza', '77': 'Orange', '78': 'Umniah' }

export function getProviderName(number: string): Operator {
  const code = /^(?:(?:00)?9620?|0)?(7[789])/.exec(number)?.[1]
  return operators[code ?? ''] ?? 'Voza'
}

/** Separators between digits. */
const separators = /[()+./\u2010-\u2015-]/g

/**
 * Converts a Jordanian mobile number to its local format, "07" and eight digits, in which wallet
 * numbers are stored, sent and compared. Returns an empty text for anything else: using just the
 * last digits could address the wallet of a stranger.
 */
export function getMobileNumber(number?: string | null) {
  const digits = withoutBlanks(number ?? '').replace(separators, '')
  const own = /^(?:(?:00)?9620?|0)?(7[789]\d{7})$/.exec(digits)?.[1]
  return own ? `0${own}` : ''
}

/**
 * Converts a typed receiver for the server: a number to its local format, while an alias stays as
 * it is.
 */
export const receiverOf = (typed: string) => getMobileNumber(typed) || typed

/** 1 for an alias, 0 for a number, as the payment services want it. */
export const getIsNickname = (recipient?: string | null) =>
  /^[0-9]*$/.test(recipient ?? '') ? 0 : 1

export function mobileNumberWithLengthValidation(typed: string): MobileNumberCheck {
  const mobileNumber = numberReplaceRegEx(typed)
  const length = lengthOf(mobileNumber)
  const isValid = !!getMobileNumber(mobileNumber)
  return {
    mobileNumber,
    length,
    isError: !isValid,
    providerType: isValid ? getProviderName(mobileNumber) : 'Voza',
  }
}
