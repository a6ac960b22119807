import { t } from '../../i18n'
import { links } from '../../platform/links'
import { settings } from '../../settings'
import { getProviderName } from '../../utils/mobileNumbers'

/** Message button that calls the customer care, on the number for the holder's network. */
export function callCare(number: string) {
  const { CustomerCareShortNumber, CustomerCareNumber } = settings
  const care = getProviderName(number) === 'Voza' ? CustomerCareShortNumber : CustomerCareNumber
  return {
    button: `${t('Login.ContactUs')} ${care}`,
    onPress: () => void links.dial(care).catch(() => {}),
  }
}
