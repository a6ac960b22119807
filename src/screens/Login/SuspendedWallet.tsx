import Store from 'lucide/dist/esm/icons/store.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { WalletNotice } from './WalletNotice'

export default function SuspendedWallet({
  navigation,
}: ScreenProps<'SuspendedWallet', LoginRoutes>) {
  return (
    <WalletNotice navigation={navigation} art={<IconArt of={Store} size={180} />}>
      {t('Login.Suspended')}
    </WalletNotice>
  )
}
