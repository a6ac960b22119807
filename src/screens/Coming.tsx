import Hammer from 'lucide/dist/esm/icons/hammer.mjs'
import { View } from 'react-native'
import { IconArt } from '../assets/svg/Art'
import { t } from '../i18n'
import type { Navigation } from '../navigation/routes'
import { AppColors } from '../shared/colors'
import { AppText } from '../shared/components/AppText'
import { BaseScreen } from '../shared/components/BaseScreen'
import { VQButton } from '../shared/components/VQButton'
import { space } from '../shared/theme'

/** Stands in for screens that are still to be built. */
export default function Coming({ navigation }: { navigation: Navigation }) {
  return (
    <BaseScreen>
      <View style={{ flex: 1, justifyContent: 'center', padding: space.xl }}>
        <View style={{ alignSelf: 'center', marginBottom: space.xl }}>
          <IconArt of={Hammer} size={140} />
        </View>
        <AppText header bold textAlign="center" color={AppColors.lightBlue} role="heading">
          {t('General.ComingSoon')}
        </AppText>
        <AppText caption textAlign="center" color={AppColors.textColor} mt={space.s} mb={space.xxl}>
          {t('General.ComingSoonReason')}
        </AppText>
        <VQButton
          type="outline"
          title={t('General.Back')}
          onPress={() =>
            navigation.canGoBack() ? navigation.goBack() : navigation.navigate('OnBoarding')
          }
        />
      </View>
    </BaseScreen>
  )
}
