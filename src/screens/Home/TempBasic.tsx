import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BaseScreen } from '../../shared/components/BaseScreen'
import type { Drawing } from '../../shared/components/Icon'
import { TobNavBar } from '../../shared/components/TobNavBar'
import { space } from '../../shared/theme'

/** Stands in for a feature while the wallet is not active yet. The texts are English everywhere. */
const placeholder = (title: string, icon: Drawing, line: string) =>
  function TempBasic() {
    return (
      <BaseScreen>
        <TobNavBar title={title} />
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
            Your profile is under review
          </AppText>
          <AppText caption lineHeight={24} textAlign="center" color={AppColors.textColor} mt={12}>
            {line}
          </AppText>
        </View>
      </BaseScreen>
    )
  }

export const TempBasicScreenQR = placeholder('QR', QrCode, 'Don’t be typical, pay using a QR code.')
export const TempBasicScreen = placeholder(
  'History',
  ReceiptText,
  'All your previous purchases in one place.',
)
export const TempBasicScreenOffers = placeholder(
  'Offers',
  BadgePercent,
  'You are not eligible to use this service until your account is approved.',
)

const styles = StyleSheet.create({
  middle: {
    // The full stop of an English line stays at its end.
    direction: 'ltr',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xxl,
    paddingBottom: 120,
  },
})
