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

export const pinTyping = { filter: numberReplaceRegEx, maxLength: 4 }

const isSafe = (pin: string) => isValid([...pin])

/** The error texts of a form that sets a PIN. Each has a default. */
export type PinWords = {
  /** For a PIN that was typed and deleted again. */
  emptied?: string
  /** For an empty PIN, when the form is submitted. */
  missing?: string
  /** For an empty repetition of the PIN, when the form is submitted. */
  unconfirmed?: string
  /** For 1234, the most common PIN. */
  easiest?: string
  /** For a PIN that is easy to guess, when the form is submitted. */
  unsafe?: string
}

/** The rules are the same on all pages that set a PIN. Each form passes its own error texts. */
export const newPinFields = (words: PinWords = {}): FieldRecords<typeof emptyPin> => {
  const complete = matches((pin) => pin.length === 4, t('profile.shortPin'))
  const safe = matches(isSafe, t('Login.DiffernetPIN'))
  const uncommon = matches((pin) => pin !== '1234', words.easiest ?? t('Login.DiffernetPIN'))
  const safeOnSubmit = words.unsafe ? matches(isSafe, words.unsafe) : safe
  return {
    pinCode: {
      ...pinTyping,
      check: [required(words.emptied ?? t('Login.PINMissing')), complete, uncommon, safe],
      rules: [
        required(words.missing ?? t('Login.EnterPIN')),
        (text, { confirmPinCode }) =>
          !!confirmPinCode && text !== confirmPinCode && t('profile.SamePin'),
        complete,
        uncommon,
        safeOnSubmit,
      ],
      tests: ['confirmPinCode'],
    },
    confirmPinCode: {
      ...pinTyping,
      check: [
        // Don't compare the repetition before the PIN is complete.
        (text, { pinCode }) =>
          (!!text || (pinCode.length === 4 && isSafe(pinCode))) &&
          text !== pinCode &&
          t('profile.SamePin'),
        complete,
        uncommon,
        safe,
      ],
      rules: [
        required(words.unconfirmed ?? t('Login.ConfirmPINCode')),
        (text, { pinCode }) => text !== pinCode && t('profile.SamePin'),
        complete,
        matches(isSafe, t('Login.PINSequential')),
      ],
    },
  }
}
