import Construction from 'lucide/dist/esm/icons/construction.mjs'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'

/** Says that the service is under maintenance. At the start the app opens `AppUnderMaintenance` instead. */
export default function UnderMaintenance() {
  return (
    <View style={styles.page}>
      <IconArt of={Construction} size={200} />
      <AppText role="heading" size="title" color={AppColors.errorRed}>
        {t('General.Maintenance')}
      </AppText>
      <AppText size="body" textAlign="center" mv={20}>
        {t('General.MaintenanceLine')}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    backgroundColor: AppColors.white,
  },
})
