import { t } from '../i18n'
import { numberReplaceRegEx } from '../utils/inputRules'
import { mobileNumberWithLengthValidation } from '../utils/mobileNumbers'
import { required, type Rule } from '../utils/rules'

/** Filter and rules for a Jordanian mobile number, which accept all common notations. */
export const numberField = (missing = t('Login.EnterWalletNumber')) => ({
  filter: numberReplaceRegEx,
  maxLength: (number: string) => mobileNumberWithLengthValidation(number).length,
  rules: [
    required(missing),
    (number) => mobileNumberWithLengthValidation(number).isError && t('Login.ValidJoWallet'),
  ] as Rule<string>[],
})
