import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import type { RegistrationFlowForm } from '../../../store/registration'
import { numberReplaceRegEx } from '../../../utils/inputRules'
import { getMobileNumber } from '../../../utils/mobileNumbers'

type OwnNumber = Pick<RegistrationFlowForm, 'wallet_number'>

const LENGTH = 9

/** In its local form, however it is typed: the field shows what follows the country's code. */
function toLocal(typed: string) {
  const digits = numberReplaceRegEx(typed).replace(/^0+/, '').slice(0, LENGTH)
  return getMobileNumber(typed) || (digits && `0${digits}`)
}

/** The number that the wallet will have. */
export const numberAsked = (): AskedField<OwnNumber>[] => {
  const isWhole = (number: string) => number.length > LENGTH
  const isWrong = (number: string) =>
    !getMobileNumber(number) && t('NewRegistration.PleaseEnterValidNumber')
  return [
    {
      name: 'wallet_number',
      as: 'own',
      filter: toLocal,
      // Nobody has made a mistake while digits are still to come.
      check: [(number) => isWhole(number) && isWrong(number)],
      rules: [isWrong],
    },
  ]
}
