import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t, type TextKey } from '../../i18n'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import type { Drawing } from '../../shared/components/content/Icon'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'

/** Creates a screen that replaces a feature until the wallet is active. */
const placeholder = (title: TextKey, icon: Drawing, line: TextKey) =>
  function TempBasic() {
    return (
      <BaseScreen>
        <TobNavBar title={t(title)} />
        <Notice
          art={<IconArt of={icon} size={160} />}
          heading={t('General.ProfileUnderReview')}
          text={t(line)}
          fills
        />
      </BaseScreen>
    )
  }

export const TempBasicScreenQR = placeholder('General.QR', QrCode, 'General.QRSoon')
export const TempBasicScreen = placeholder('General.History', ReceiptText, 'General.HistorySoon')
export const TempBasicScreenOffers = placeholder(
  'Promotion.offers',
  BadgePercent,
  'General.OffersSoon',
)
