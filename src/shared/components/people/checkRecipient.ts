import { t } from '../../../i18n'
import { arabicToEnglishNumbers, codeReplaceRegEx } from '../../../utils/inputRules'
import { getMobileNumber, mobileNumberWithLengthValidation } from '../../../utils/mobileNumbers'

type Rules = {
  /** Accepts numbers only, no aliases. */
  isNumber?: boolean
  /** The holder's own wallet, which is rejected as a recipient. */
  ownWallet?: string
  /** Accepts every number of a subscription, which may be that of a landline or a modem. */
  isSubscription?: boolean
}

type RecipientCheck = {
  /** The new value of the field; absent if the input is rejected. */
  value?: string
  error: string
  /** The maximum length for the format in which the number was begun. */
  maxLength: number
}

const LONGEST = 14
const ALIAS = { shortest: 3, longest: 10 }

/** Checks a recipient's mobile number or alias while it is typed. */
export function checkRecipient(
  typed: string,
  { isNumber, ownWallet, isSubscription }: Rules,
): RecipientCheck {
  const text = arabicToEnglishNumbers(typed)
  if (isSubscription) return { value: codeReplaceRegEx(text), error: '', maxLength: Infinity }
  if (!text) return { value: '', error: '', maxLength: LONGEST }
  if (/[\u0600-\u06FF]/.test(text)) return { error: '', maxLength: LONGEST }

  // A text without letters is a number, with any separators between its digits.
  const isAlias = /[a-z]/i.test(text)
  if (isAlias && isNumber) return { value: '', error: '', maxLength: LONGEST }
  const check = isAlias ? checkAlias(codeReplaceRegEx(text)) : checkNumber(text)
  return ownWallet && getMobileNumber(text) === ownWallet
    ? { ...check, error: t('RequestMoney.OwnWallet') }
    : check
}

const checkAlias = (alias: string) => ({
  value: alias,
  error:
    alias.length < ALIAS.shortest || alias.length > ALIAS.longest
      ? t('General.Errors.EnterCorrectNickname')
      : '',
  maxLength: ALIAS.longest,
})

function checkNumber(text: string) {
  const { mobileNumber, length, isError } = mobileNumberWithLengthValidation(text)
  return {
    value: mobileNumber,
    error: isError ? t('General.Errors.PleaseEnterACorrectMobileNumber') : '',
    maxLength: length,
  }
}
