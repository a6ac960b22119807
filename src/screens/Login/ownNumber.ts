import { t } from '../../i18n'
import { mobileNumberWithLengthValidation } from '../../utils/mobileNumbers'
import { required, type Rule } from '../../utils/rules'

/** Filter and rules for the holder's own number, which accept all common notations. */
export const ownNumber = () => ({
  // Limit the length here. The field's `maxLength` would cut a pasted number before its spaces are removed.
  filter: (typed: string) => {
    const { mobileNumber, length } = mobileNumberWithLengthValidation(typed)
    return mobileNumber.slice(0, length)
  },
  rules: [
    required(t('Login.EnterWalletNumber')),
    (number) => mobileNumberWithLengthValidation(number).isError && t('Login.ValidJoWallet'),
  ] as Rule<string>[],
})
