/*
 * Draws a closable pop-up for a service that is on hold, with a fixed heading, an optional picture
 * and an optional line of text. Nothing here keeps state: the owner holds the visibility and
 * changes it through `toggleModal`. Two separate strings choose the content, `type` for the
 * picture and `textTitle` for the text, and when one of them finds nothing the rest is still
 * drawn.
 */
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
import { IconArt } from '../../assets/svg/Art'
import { t, type TextKey } from '../../i18n'
import { AppColors } from '../colors'
import { layers } from '../theme'
import { AppText } from './AppText'
import { Box } from './Box'
import { ModalCard } from './ModalCard'
import { VQButton } from './VQButton'

type Props = {
  isModalVisible?: boolean
  /** Hides the pop-up. */
  toggleModal: () => void
  /** Picks the picture. */
  type?: string
  /** Picks the line that advertises the service. */
  textTitle?: string
  /** Runs after "Done" has closed the pop-up. */
  onButtonPress?: () => void
}

/**
 * Names match exactly, capitals included: "Merchant" finds the QR code, "merchant" finds nothing.
 */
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

/**
 * These names are not quite those of `pictures`. "transferMoney", "cards" and "Account" have a
 * line but no picture, while "transfer" and "MyAccount" have a picture but no line, so an owner
 * may have to pass two different strings.
 */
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

/** Shown in place of a service that waits until the holder's profile is reviewed. */
export function DisableView({
  isModalVisible = false,
  toggleModal,
  type = '',
  textTitle = '',
  onButtonPress,
}: Props) {
  // The cast hides that any string may arrive. An unknown name, or the default '', gives undefined
  // here, which is why the picture is checked before it is drawn.
  const picture = pictures[type as keyof typeof pictures]
  const line = lines[textTitle]
  return (
    <ModalCard
      visible={isModalVisible}
      onClose={toggleModal}
      closeIcon="right"
      label={t('General.MyAccountMsg')}
      layer={layers.sheet}
    >
      <Box alignItems="center" mt={10}>
        {picture && <IconArt of={picture} size={120} />}
      </Box>
      <AppText caption textAlign="center" role="heading" mt={20}>
        {t('General.MyAccountMsg')}
      </AppText>
      {line && (
        <AppText small lineHeight={18} color={AppColors.textColor} textAlign="center" mt={12}>
          {t(line)}
        </AppText>
      )}
      <VQButton
        type="solid"
        title={t('General.done')}
        mainStyle={{ marginTop: 30 }}
        onPress={() => {
          // Closing comes first, so the pop-up is already told to go when the owner's callback
          // starts. `onClose` above gets `toggleModal` alone, so closing that way does not run
          // `onButtonPress`.
          toggleModal()
          onButtonPress?.()
        }}
      />
    </ModalCard>
  )
}
