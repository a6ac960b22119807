import Hammer from 'lucide/dist/esm/icons/hammer.mjs'
import { IconArt } from '../assets/svg/Art'
import { t } from '../i18n'
import type { Navigation } from '../navigation/routes'
import { NoticeScreen } from '../shared/components/pages/NoticeScreen'

/** Stands in for screens that are still to be built. */
export default function Coming({ navigation }: { navigation: Navigation }) {
  return (
    <NoticeScreen
      art={<IconArt of={Hammer} size={140} />}
      heading={t('General.ComingSoon')}
      button={t('General.Back')}
      onPress={() =>
        navigation.canGoBack() ? navigation.goBack() : navigation.navigate('OnBoarding')
      }
    >
      {t('General.ComingSoonReason')}
    </NoticeScreen>
  )
}
