import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t, type TextKey } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BaseScreen } from '../../shared/components/BaseScreen'
import type { Drawing } from '../../shared/components/Icon'
import { TobNavBar } from '../../shared/components/TobNavBar'
import { space } from '../../shared/theme'

/** Stands in for a feature while the wallet is not active yet. */
const placeholder = (title: TextKey, icon: Drawing, line: TextKey) =>
  function TempBasic() {
    return (
      <BaseScreen>
        <TobNavBar title={t(title)} />
        <View style={styles.middle}>
          <IconArt of={icon} size={160} />
          <AppText
            header
            bold
            textAlign="center"
            role="heading"
            color={AppColors.lightBlue}
            mt={32}
          >
            {t('General.ProfileUnderReview')}
          </AppText>
          <AppText caption lineHeight={24} textAlign="center" color={AppColors.textColor} mt={12}>
            {t(line)}
          </AppText>
        </View>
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

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xxl,
    paddingBottom: 120,
  },
})
