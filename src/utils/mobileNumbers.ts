import {
  arabicToEnglishNumbers,
  mobileNumberRegExForm0096279,
  mobileNumberRegExForm079,
  mobileNumberRegExForm79,
  mobileNumberRegExForm96279,
  numberReplaceRegEx,
} from './inputRules'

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

const forms = [
  { head: '7', length: 9, matches: mobileNumberRegExForm79 },
  { head: '07', length: 10, matches: mobileNumberRegExForm079 },
  { head: '962', length: 12, matches: mobileNumberRegExForm96279 },
  { head: '00962', length: 14, matches: mobileNumberRegExForm0096279 },
]
const longest = 14

const formOf = (number: string) => forms.find(({ head }) => number.startsWith(head))

const operators: Record<string, Operator> = { '79': 'Voza', '77': 'Orange', '78': 'Umniah' }

export function getProviderName(number: string): Operator {
  const code = /^(?:00962|962|0)?(7[789])/.exec(number)?.[1]
  return operators[code ?? ''] ?? 'Voza'
}

/** The local form, in which numbers are stored, sent and compared: "07" and eight digits. */
export function getMobileNumber(number?: string | null) {
  const text = number ?? ''
  // A digit too many at the end must not shift the number into somebody else's.
  const whole = text.slice(0, formOf(text)?.length)
  return '07' + whole.slice(whole.length - 8)
}

/** 1 for an alias, 0 for a number, as the payment services want it. */
export const getIsNickname = (recipient?: string | null) =>
  /^[0-9]*$/.test(recipient ?? '') ? 0 : 1

export function mobileNumberWithLengthValidation(typed: string): MobileNumberCheck {
  const mobileNumber = numberReplaceRegEx(arabicToEnglishNumbers(typed))
  const form = formOf(mobileNumber)
  const length = form?.length ?? longest
  const isValid = form?.matches(mobileNumber.slice(0, length)) ?? false
  return {
    mobileNumber,
    length,
    isError: !isValid,
    providerType: isValid ? getProviderName(mobileNumber) : 'Voza',
  }
}
