import LockKeyhole from 'lucide/dist/esm/icons/lock-keyhole.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { resetLoginData } from '../../session/logOut'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'

/** Shown when too many wrong PINs have blocked the wallet. Setting a new PIN unblocks it. */
export default function BlockWallet({
  navigation,
  route,
}: ScreenProps<'BlockWallet', LoginRoutes>) {
  return (
    <NoticeScreen
      art={<IconArt of={LockKeyhole} tone="red" size={180} />}
      heading={t('General.oops')}
      button={t('Login.Unblock')}
      onPress={route.params?.onUnBlockPress}
      onClose={() => void resetLoginData().then(() => navigation.navigate('OnBoarding'))}
    >
      {t('Login.Blocked')}
    </NoticeScreen>
  )
}
