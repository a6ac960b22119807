import { t } from '../../../i18n'
import { holderNow } from '../../../store/store'
import type { PopupMessage } from '../../components/popups/MessageProvider'

const nationalNumberIn = (text = '') => /\d{10}/.exec(text)?.[0]

/**
 * The message about a card that isn't the holder's, or undefined. `stored` is the national number in the holder's record,
 * which may lack it.
 */
export function faultOfOwner(
  stored: string | undefined,
  ...scanned: string[]
): PopupMessage | undefined {
  const own = nationalNumberIn(stored) ?? nationalNumberIn(holderNow().NationalID)
  if (own && scanned.some((number) => number !== own))
    return {
      icon: 'error',
      title: t('UpdateKYC.OtherCard'),
      text: t('UpdateKYC.OtherCardText'),
    }
}
