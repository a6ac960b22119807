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

export const newPinFields = (): FieldRecords<typeof emptyPin> => {
  const whole = matches((pin) => pin.length === 4, t('profile.shortPin'))
  const safe = matches(isSafe, t('Login.DiffernetPIN'))
  return {
    pinCode: {
      filter: pinFilter,
      check: [required(t('Login.PINMissing')), whole, safe],
      rules: [required(t('Login.EnterPIN')), whole, safe],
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
        safe,
      ],
      rules: [
        required(t('Login.ConfirmPINCode')),
        (text, { pinCode }) => text !== pinCode && t('profile.SamePin'),
        whole,
        matches(isSafe, t('Login.PINSequential')),
      ],
    },
  }
}
