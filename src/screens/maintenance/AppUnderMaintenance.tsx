import Construction from 'lucide/dist/esm/icons/construction.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { isRTL } from '../../i18n'
import { AppText } from '../../shared/components/AppText'
import { AppColors } from '../../shared/colors'

const ARABIC = 'نعتذر عن انقطاع الخدمة بسبب التحديث ، سنعود قريباً !'
const ENGLISH =
  "Rudaza services are currently undergoing maintenance,\n\nBut we'll be back soon! \nThank you For your patience"

/** Shown until the client starts again after the work is done. */
export default function AppUnderMaintenance() {
  return (
    <View style={styles.page}>
      <IconArt of={Construction} size={200} />
      <AppText
        fontSize={22}
        fontWeight="500"
        lineHeight={30}
        textAlign="center"
        mt={40}
        color={AppColors.lightBlue}
      >
        {isRTL() ? ARABIC : ENGLISH}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 40,
    backgroundColor: AppColors.white,
  },
})
