import WalletCards from 'lucide/dist/esm/icons/wallet-cards.mjs'
import { t } from '../../i18n'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { layers, smooth } from '../../shared/theme'

type Props = {
  visible: boolean
  onClose: () => void
  AddToAppleWallet: () => void
}

/** Offers to add a newly linked card to Apple Wallet. */
export const ApplePayCardPopUpSmall = ({ visible, onClose, AddToAppleWallet }: Props) => (
  <ModalCard
    visible={visible}
    onClose={onClose}
    label={t('AppleWallet.DigitalCard')}
    layer={layers.sheet}
  >
    <Notice
      isCard
      art={
        <ServerPicture
          path="/Uploads/Cards/e30sjkv3.nksbdj32gyv.1td.png"
          icon={WalletCards}
          style={{ width: 210, height: 131, ...smooth(12) }}
        />
      }
      heading={t('AppleWallet.DigitalCard')}
      text={`${t('AppleWallet.AddYourCard1')} ${t('AppleWallet.AddYourCard2')}`}
    >
      <VQButton type="solid" width="100%" title={t('AppleWallet.Add')} onPress={AddToAppleWallet} />
      <VQButton type="outline" width="100%" title={t('AppleWallet.Skip')} onPress={onClose} />
    </Notice>
  </ModalCard>
)
