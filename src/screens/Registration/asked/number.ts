import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import type { RegistrationFlowForm } from '../../../store/registration'
import { numberReplaceRegEx } from '../../../utils/inputRules'
import { getMobileNumber } from '../../../utils/mobileNumbers'

type OwnNumber = Pick<RegistrationFlowForm, 'wallet_number'>

const LENGTH = 10

/** Turns every way of typing a number into "07XXXXXXXX". The field shows it without the zero. */
function toLocal(typed: string) {
  const digits = numberReplaceRegEx(typed).replace(/^0+/, '')
  return getMobileNumber(typed) || (digits && `0${digits}`)
}

/** The mobile number of the new wallet. */
export const numberAsked = (): AskedField<OwnNumber>[] => {
  const isWhole = (number: string) => number.length >= LENGTH
  const isWrong = (number: string) =>
    !getMobileNumber(number) && t('NewRegistration.PleaseEnterValidNumber')
  return [
    {
      name: 'wallet_number',
      as: 'own',
      filter: toLocal,
      maxLength: LENGTH,
      // A number with missing digits is not marked wrong while it is typed.
      check: [(number) => isWhole(number) && isWrong(number)],
      rules: [isWrong],
    },
  ]
}
