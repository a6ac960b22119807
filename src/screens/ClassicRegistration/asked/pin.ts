import { t } from '../../../i18n'
import type { FieldRecords } from '../../../shared/formState'
import { pinTyping, type emptyPin } from '../../../shared/newPin'
import { isValidPinCode } from '../../../utils/forms'
import { required, type Rule } from '../../../utils/rules'

/** The classic registration refuses only ascending digits, where other pages refuse repeated ones too. */
export const classicPinAsked = (): FieldRecords<typeof emptyPin> => {
  const check: Rule<string>[] = [
    (pin) => pin.length < 4 && t('Registration.WrongPinCode'),
    (pin) => !isValidPinCode(pin) && t('Login.PINSequential'),
  ]
  return {
    pinCode: {
      ...pinTyping,
      check,
      rules: [required(t('Registration.EnterPinCode')), ...check],
    },
    confirmPinCode: {
      ...pinTyping,
      check,
      rules: [
        required(t('Login.ConfirmPINCode')),
        (pin, { pinCode }) => pin !== pinCode && t('profile.SamePin'),
        ...check,
      ],
    },
  }
}
