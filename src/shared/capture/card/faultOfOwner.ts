import { t } from '../../../i18n'
import type { PopupMessage } from '../../components/popups/MessageProvider'

/** The message about a card with another national number than the holder's, or undefined. */
export function faultOfOwner(own = '', ...scanned: string[]): PopupMessage | undefined {
  if (own && scanned.some((number) => number !== own))
    return {
      icon: 'error',
      title: t('UpdateKYC.OtherCard'),
      text: t('UpdateKYC.OtherCardText'),
    }
}
