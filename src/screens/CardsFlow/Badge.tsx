import Nfc from 'lucide/dist/esm/icons/nfc.mjs'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { radius, space } from '../../shared/theme'

/** Label on a card's face, such as "NFC Default Card". */
export const Badge = ({ text, isNfc }: { text: string; isNfc?: boolean }) => (
  <View style={styles.badge}>
    {isNfc && <Icon of={Nfc} size={14} color={AppColors.outlineBlue} />}
    <AppText size="small" color={AppColors.outlineBlue}>
      {text}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: AppColors.white,
  },
})
