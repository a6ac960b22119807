import Construction from 'lucide/dist/esm/icons/construction.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'

/** Shown during maintenance. It stays until the app is restarted afterwards. */
export default function AppUnderMaintenance() {
  return (
    <View style={styles.page}>
      <IconArt of={Construction} size={200} />
      <AppText
        role="heading"
        bold={false}
        size="title"
        textAlign="center"
        mt={40}
        color={ink.strong}
      >
        {t('General.UnderMaintenance')}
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
