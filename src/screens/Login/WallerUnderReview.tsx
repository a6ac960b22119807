import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { WalletNotice } from './WalletNotice'

const Picture = messageArt.underReview

export default function WallerUnderReview({ navigation }: ScreenProps<'WallerUnderReview'>) {
  return (
    <WalletNotice navigation={navigation} art={<Picture size={180} />}>
      {t('Login.WalletUnderReview')}
    </WalletNotice>
  )
}
