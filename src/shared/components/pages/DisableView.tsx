import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right.mjs'
import Banknote from 'lucide/dist/esm/icons/banknote.mjs'
import Earth from 'lucide/dist/esm/icons/earth.mjs'
import HandCoins from 'lucide/dist/esm/icons/hand-coins.mjs'
import HeartHandshake from 'lucide/dist/esm/icons/heart-handshake.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import Tickets from 'lucide/dist/esm/icons/tickets.mjs'
import UserRound from 'lucide/dist/esm/icons/user-round.mjs'
import { IconArt } from '../../../assets/svg/Art'
import { t, type TextKey } from '../../../i18n'
import { layers } from '../../theme'
import { ModalCard } from '../popups/ModalCard'
import { Notice } from './Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  visible?: boolean
  /** Hides the pop-up. */
  onClose: () => void
  /** Picks the picture. */
  type?: string
  /** Picks the line that advertises the service. */
  textTitle?: string
  /** Runs after "Done" has closed the pop-up. */
  onButtonPress?: () => void
}

const pictures = {
  transfer: ArrowLeftRight,
  cashInOut: Banknote,
  recharge: Smartphone,
  eVoucher: Tickets,
  Merchant: QrCode,
  International: Earth,
  Corporate: HeartHandshake,
  RequestMoney: HandCoins,
  PayBills: ReceiptText,
  MyAccount: UserRound,
  updateKYC: UserRound,
}

const lines: Record<string, TextKey> = {
  cards: 'General.CardMsg',
  transferMoney: 'General.CliqMsg',
  cashInOut: 'General.CICOMsg',
  recharge: 'General.rechargeMsg',
  eVoucher: 'General.eVoucher',
  Merchant: 'General.merchant',
  RequestMoney: 'General.requestMoneyMsg',
  International: 'General.IRMsg',
  Corporate: 'General.donateMsg',
  PayBills: 'General.billsMsg',
  Account: 'General.MyAccountMsg',
  updateKYC: 'General.MyAccountMsg',
}

/** Shown instead of a service that is unavailable while the holder's profile is under review. */
export function DisableView({
  visible = false,
  onClose,
  type = '',
  textTitle = '',
  onButtonPress,
}: Props) {
  const picture = pictures[type as keyof typeof pictures]
  const line = lines[textTitle]
  return (
    <ModalCard
      visible={visible}
      onClose={onClose}
      hasCross
      label={t('General.MyAccountMsg')}
      layer={layers.sheet}
    >
      <Notice
        art={picture && <IconArt of={picture} size={120} />}
        heading={t('General.MyAccountMsg')}
        text={line && t(line)}
        isCard
      >
        <VQButton
          type="solid"
          title={t('General.done')}
          onPress={() => {
            onClose()
            onButtonPress?.()
          }}
        />
      </Notice>
    </ModalCard>
  )
}
