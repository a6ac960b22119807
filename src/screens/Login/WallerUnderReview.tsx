import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import { WalletNotice } from './WalletNotice'

const Picture = messageArt.underReview

export default function WallerUnderReview() {
  return (
    <WalletNotice art={<Picture size={180} />} heading={t('Login.ReviewTitle')}>
      {t('Login.WalletUnderReview')}
    </WalletNotice>
  )
}
