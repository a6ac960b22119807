import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { localized, type LocalizedText } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BaseScreen } from '../../shared/components/BaseScreen'
import type { Drawing } from '../../shared/components/Icon'
import { TobNavBar } from '../../shared/components/TobNavBar'
import { space } from '../../shared/theme'

const heading = { english: 'Your profile is under review', arabic: 'حسابك قيد المراجعة' }

/** Stands in for a feature while the wallet is not active yet. */
const placeholder = (title: LocalizedText, icon: Drawing, line: LocalizedText) =>
  function TempBasic() {
    return (
      <BaseScreen>
        <TobNavBar title={localized(title)} />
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
            {localized(heading)}
          </AppText>
          <AppText caption lineHeight={24} textAlign="center" color={AppColors.textColor} mt={12}>
            {localized(line)}
          </AppText>
        </View>
      </BaseScreen>
    )
  }

export const TempBasicScreenQR = placeholder({ english: 'QR', arabic: 'QR' }, QrCode, {
  english: 'Don’t be typical, pay using a QR code.',
  arabic: 'كن مختلفاً وادفع عبر رمز QR.',
})
export const TempBasicScreen = placeholder({ english: 'History', arabic: 'السجل' }, ReceiptText, {
  english: 'All your previous purchases in one place.',
  arabic: 'كل مشترياتك السابقة في مكان واحد.',
})
export const TempBasicScreenOffers = placeholder(
  { english: 'Offers', arabic: 'العروض' },
  BadgePercent,
  {
    english: 'You are not eligible to use this service until your account is approved.',
    arabic: 'ستتاح لك هذه الخدمة بعد الموافقة على حسابك.',
  },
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
