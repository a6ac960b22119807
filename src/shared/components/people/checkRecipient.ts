import { t } from '../../../i18n'
import { arabicToEnglishNumbers, specialCharsReplaceRegEx } from '../../../utils/inputRules'
import { mobileNumberWithLengthValidation } from '../../../utils/mobileNumbers'

type Rules = {
  /** Takes no aliases. */
  isNumber?: boolean
  /** The wallet that may not be its own recipient. */
  ownWallet?: string
}

type RecipientCheck = {
  /** What the field shows from now on; absent when the typing is refused. */
  value?: string
  error: string
  /** How much the field takes in the form in which it was begun. */
  maxLength: number
}

const LONGEST = 14
const ALIAS = { shortest: 3, longest: 10 }

const isOwn = (text: string, wallet: string) => {
  const local = wallet.slice(1)
  return [wallet, local, `00962${local}`, `962${local}`].includes(text)
}

/** Checks a recipient's mobile number or alias while it is typed. */
export function checkRecipient(typed: string, { isNumber, ownWallet }: Rules): RecipientCheck {
  const text = arabicToEnglishNumbers(typed)
  if (!text) return { value: '', error: '', maxLength: LONGEST }
  if (/[\u0600-\u06FF]/.test(text)) return { error: '', maxLength: LONGEST }

  // Whatever has no letter is a number, with all the signs that people write between its digits.
  const isAlias = /[a-z]/i.test(text)
  if (isAlias && isNumber) return { value: '', error: '', maxLength: LONGEST }
  const check = isAlias ? checkAlias(text) : checkNumber(text)
  return ownWallet && isOwn(text, ownWallet)
    ? { ...check, error: t('RequestMoney.OwnWallet') }
    : check
}

const checkAlias = (text: string) => ({
  value: specialCharsReplaceRegEx(text),
  error:
    text.length < ALIAS.shortest || text.length > ALIAS.longest
      ? t('General.Errors.EnterCorrectNickname')
      : '',
  maxLength: ALIAS.longest,
})

function checkNumber(text: string) {
  const { mobileNumber, length, isError } = mobileNumberWithLengthValidation(text)
  // A picked or pasted number may be longer, and then it is another number.
  const isWrong = isError || mobileNumber.length > length
  return {
    value: mobileNumber,
    error: isWrong ? t('General.Errors.PleaseEnterACorrectMobileNumber') : '',
    maxLength: length,
  }
}
