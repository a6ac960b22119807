import { t } from '../i18n'
import type { FieldRecords } from './formState'
import { isValid } from '../utils/forms'
import { numberReplaceRegEx } from '../utils/inputRules'
import { matches, required } from '../utils/rules'

export const emptyPin = { pinCode: '', confirmPinCode: '' }

/** For the fields that take a PIN. */
export const pinInput = {
  keyboardType: 'number-pad',
  // Keeps password managers from taking it for the password.
  autoComplete: 'one-time-code',
} as const

export const pinFilter = (text: string) => numberReplaceRegEx(text).slice(0, 4)

const isSafe = (pin: string) => isValid([...pin])

export type PinWords = {
  /** The new PIN was emptied. */
  emptied?: string
  missing?: string
  unconfirmed?: string
  /** It is the one that most people would try first. */
  easiest?: string
  /** A button was pressed with a PIN that is easily guessed. */
  unsafe?: string
}

/** The rules are the same wherever a PIN is chosen. What they say is each form's own. */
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
        // A PIN that is still being typed can't be repeated yet.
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
