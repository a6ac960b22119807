import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import { WalletNotice } from './WalletNotice'

const Picture = messageArt.underReview

export default function WallerUnderReview() {
  return <WalletNotice art={<Picture size={180} />}>{t('Login.WalletUnderReview')}</WalletNotice>
}
