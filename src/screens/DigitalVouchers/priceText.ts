import { t } from '../../i18n'

/** A price as the server writes it, with the currency on the same line. */
export const priceText = (price: string) => `${price}\u00A0${t('currency').trim()}`
