import { t } from '../../i18n'
import { mobileNumberWithLengthValidation } from '../../utils/mobileNumbers'
import { required, type Rule } from '../../utils/rules'

/** The field of somebody's own number, in any of the forms in which people write it. */
export const ownNumber = () => ({
  // Cut here and not by the field, which would cut a pasted number before its spaces are out.
  filter: (typed: string) => {
    const { mobileNumber, length } = mobileNumberWithLengthValidation(typed)
    return mobileNumber.slice(0, length)
  },
  rules: [
    required(t('Login.EnterWalletNumber')),
    (number) => mobileNumberWithLengthValidation(number).isError && t('Login.ValidJoWallet'),
  ] as Rule<string>[],
})
