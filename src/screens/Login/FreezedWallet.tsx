import Snowflake from 'lucide/dist/esm/icons/snowflake.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { WalletNotice } from './WalletNotice'

export default function FreezedWallet() {
  return (
    <WalletNotice art={<IconArt of={Snowflake} size={180} />} heading={t('Login.FreezeTitle')}>
      {t('Login.Freeze')}
    </WalletNotice>
  )
}
