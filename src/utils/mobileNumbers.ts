import { arabicToEnglishNumbers, numberReplaceRegEx } from './inputRules'

export type Operator = 'Voza' | 'Orange' | 'Umniah'

export type MobileNumberCheck = {
  /** All digits that were typed. */
  mobileNumber: string
  /** How many digits the number needs in the form in which it was begun. */
  length: number
  isError: boolean
  /** "Voza" while the number is wrong. */
  providerType: Operator
}

/** How long a number is by the way in which it begins. The zero after the code is that of "(0)79". */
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

/** What people write between the digits, with the direction marks that are copied along. */
const separators = /[\s()+./\u200e\u200f\u202a-\u202e\u2066-\u2069-]/g

/**
 * The local form of a Jordanian mobile number, "07" and eight digits, in which wallets are stored, sent
 * and compared. Empty for anything else: its last digits may be a stranger's wallet.
 */
export function getMobileNumber(number?: string | null) {
  const digits = arabicToEnglishNumbers(number ?? '').replace(separators, '')
  const own = /^(?:(?:00)?9620?|0)?(7[789]\d{7})$/.exec(digits)?.[1]
  return own ? `0${own}` : ''
}

/** A receiver as the server knows one: a number in its local form, an alias as it was typed. */
export const receiverOf = (typed: string) => getMobileNumber(typed) || typed

/** 1 for an alias, 0 for a number, as the payment services want it. */
export const getIsNickname = (recipient?: string | null) =>
  /^[0-9]*$/.test(recipient ?? '') ? 0 : 1

export function mobileNumberWithLengthValidation(typed: string): MobileNumberCheck {
  const mobileNumber = numberReplaceRegEx(typed)
  const length = lengthOf(mobileNumber)
  const isValid = !!getMobileNumber(mobileNumber.slice(0, length))
  return {
    mobileNumber,
    length,
    isError: !isValid,
    providerType: isValid ? getProviderName(mobileNumber) : 'Voza',
  }
}
