import Store from 'lucide/dist/esm/icons/store.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { WalletNotice } from './WalletNotice'

export default function SuspendedWallet() {
  return (
    <WalletNotice art={<IconArt of={Store} size={180} />} heading={t('Login.SuspendedTitle')}>
      {t('Login.Suspended')}
    </WalletNotice>
  )
}
