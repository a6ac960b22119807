import LockKeyhole from 'lucide/dist/esm/icons/lock-keyhole.mjs'
import { IconArt } from '../../assets/svg/Art'
import { useTranslation } from '../../i18n'
import type { LoginRoutes, ScreenProps } from '../../navigation/routes'
import { NoticeScreen } from '../../shared/components/NoticeScreen'

/** Too many wrong PINs have blocked the wallet. A new one opens it. */
export default function BlockWallet({
  navigation,
  route,
}: ScreenProps<'BlockWallet', LoginRoutes>) {
  const { t } = useTranslation()
  return (
    <NoticeScreen
      art={<IconArt of={LockKeyhole} tone="red" size={180} />}
      heading={t('General.oops')}
      button="Unblock"
      onPress={route.params?.onUnBlockPress}
      onClose={() => navigation.navigate('OnBoarding')}
    >
      {t('Login.Blocked')}
    </NoticeScreen>
  )
}
