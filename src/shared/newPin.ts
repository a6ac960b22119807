import { t } from '../i18n'
import type { FieldRecords } from './formState'
import { isValid } from '../utils/forms'
import { numberReplaceRegEx } from '../utils/inputRules'
import { matches, required } from '../utils/rules'

export const emptyPin = { pinCode: '', confirmPinCode: '' }

/** The props of PIN fields. */
export const pinInput = {
  keyboardType: 'number-pad',
  // Keeps password managers from saving the PIN as the password.
  autoComplete: 'one-time-code',
} as const

export const pinFilter = (text: string) => numberReplaceRegEx(text).slice(0, 4)

const isSafe = (pin: string) => isValid([...pin])

export type PinWords = {
  /** The new PIN was emptied. */
  emptied?: string
  missing?: string
  unconfirmed?: string
  /** The PIN is the most common one. */
  easiest?: string
  /** The form was submitted with a PIN that is easy to guess. */
  unsafe?: string
}

/** The rules are the same on all pages that set a PIN. Each form passes its own error texts. */
export const newPinFields = (words: PinWords = {}): FieldRecords<typeof emptyPin> => {
  const whole = matches((pin) => pin.length === 4, t('profile.shortPin'))
  const safe = matches(isSafe, t('Login.DiffernetPIN'))
  const uncommon = matches((pin) => pin !== '1234', words.easiest ?? t('Login.DiffernetPIN'))
  const safeAtLast = words.unsafe ? matches(isSafe, words.unsafe) : safe
  return {
    pinCode: {
      filter: pinFilter,
      check: [required(words.emptied ?? t('Login.PINMissing')), whole, uncommon, safe],
      rules: [required(words.missing ?? t('Login.EnterPIN')), whole, uncommon, safeAtLast],
      tests: ['confirmPinCode'],
    },
    confirmPinCode: {
      filter: pinFilter,
      check: [
        // Don't compare the repetition before the PIN is complete.
        (text, { pinCode }) =>
          (!!text || (pinCode.length === 4 && isSafe(pinCode))) &&
          text !== pinCode &&
          t('profile.SamePin'),
        whole,
        uncommon,
        safe,
      ],
      rules: [
        required(words.unconfirmed ?? t('Login.ConfirmPINCode')),
        (text, { pinCode }) => text !== pinCode && t('profile.SamePin'),
        whole,
        matches(isSafe, t('Login.PINSequential')),
      ],
    },
  }
}
