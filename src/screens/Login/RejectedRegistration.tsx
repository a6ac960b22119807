import FileExclamationPoint from 'lucide/dist/esm/icons/file-exclamation-point.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { WalletNotice } from './WalletNotice'

/** A registration that was sent back. As long as it can't be corrected here, the shops do it. */
export default function RejectedRegistration() {
  return (
    <WalletNotice
      art={<IconArt of={FileExclamationPoint} size={180} />}
      heading={t('Login.RejectedTitle')}
    >
      {t('Errors.RejectedBasicWallet')}
    </WalletNotice>
  )
}
