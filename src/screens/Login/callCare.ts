import { t } from '../../i18n'
import { links } from '../../platform/links'
import { settings } from '../../settings'
import { getProviderName } from '../../utils/mobileNumbers'

/** The button of a message that ends at a number: it calls people who can tell more about it. */
export function callCare(number: string) {
  const { CustomerCareShortNumber, CustomerCareNumber } = settings
  const care = getProviderName(number) === 'Voza' ? CustomerCareShortNumber : CustomerCareNumber
  return {
    button: `${t('Login.ContactUs')} ${care}`,
    onPress: () => void links.dial(care).catch(() => {}),
  }
}
