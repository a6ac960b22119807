import Snowflake from 'lucide/dist/esm/icons/snowflake.mjs'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { WalletNotice } from './WalletNotice'

export default function FreezedWallet({ navigation }: ScreenProps<'FreezedWallet', LoginRoutes>) {
  return (
    <WalletNotice navigation={navigation} art={<IconArt of={Snowflake} size={180} />}>
      {t('Login.Freeze')}
    </WalletNotice>
  )
}
