import SmartphoneNfc from 'lucide/dist/esm/icons/smartphone-nfc.mjs'
import { useContext, useEffect } from 'react'
import type { MessageIcon } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { biometrics } from '../../platform/biometrics'
import { nfc } from '../../platform/nfc'
import type { CardRecord } from '../../services/cards'
import { removePhoneCard } from '../../services/tapToPay'
import { ListItem } from '../../shared/components/lists/ListItem'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Panel } from '../../shared/components/content/Panel'
import { cardId } from '../../store/cardId'
import { isExpiring } from './expiry'
import type { CardStackRoutes } from './routes'

type Props = { card: CardRecord; navigation: Navigation<CardStackRoutes> }

/** Opens tap to pay for a card. If the card or the phone isn't ready, says what is missing. */
export function TapToPayRow({ card, navigation }: Props) {
  const { say, confirm } = useContext(MessageContext)
  const { CardNumber, ExpiryDate } = card
  // The phone must not pay with an expired card.
  useEffect(() => {
    if (isExpiring(ExpiryDate)) void removePhoneCard(CardNumber)
  }, [CardNumber, ExpiryDate])

  const tell = (icon: MessageIcon, title: string, text: string) =>
    say({ icon, title, text, button: t('TapToPay.Done') })
  const offerSettings = (icon: MessageIcon, title: string, onPress: () => void) =>
    confirm({
      icon,
      title,
      text: t('TapToPay.Let’sgetyousetuptopaywithyourphone.'),
      button: t('TapToPay.GoToSettings'),
      onPress,
    })

  async function open() {
    const isUsable = card.Status === 'Active' && !isExpiring(ExpiryDate)
    if (!isUsable)
      return tell('error', t('TapToPay.Error'), t('TapToPay.Pleaseactivatethecardfirst'))
    if (!(await nfc.isSupported())) return tell('Lock1', t('TapToPay.DeviceNotSupportedNFC'), '')
    if (!(await biometrics.hasLock()))
      return offerSettings('Lock', t('TapToPay.Setascreenlock'), biometrics.openLockSettings)
    if (!(await nfc.isEnabled()))
      return offerSettings('Nfc', t('TapToPay.NFCCard'), nfc.openSettings)
    navigation.navigate('AddCardTapToPay', { kind: 'DebitCard', id: cardId(card) })
  }

  return (
    <Panel style={{ paddingVertical: 0 }}>
      <ListItem
        icon={SmartphoneNfc}
        title={t('TapToPay.ManageTaptopay')}
        // If the phone can't be asked about its NFC, the row does nothing.
        onPress={() => void open().catch(() => {})}
      />
    </Panel>
  )
}
