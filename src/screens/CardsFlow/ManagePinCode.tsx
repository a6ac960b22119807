import Eye from 'lucide/dist/esm/icons/eye.mjs'
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import type { CardParams } from '../../store/cardId'
import type { CardStackRoutes } from './routes'

type Props = {
  visible: boolean
  onClose: () => void
  card: CardParams
  navigation: Navigation<CardStackRoutes>
}

/** Menu to view or change a card's PIN. */
export function ManagePinCode({ visible, onClose, card, navigation }: Props) {
  const open = (route: 'CardCvv' | 'CheckCVV' | 'CreditCardCvv' | 'CheckCVVCredit') => () => {
    onClose()
    navigation.navigate(route, card)
  }
  const isCredit = card.kind === 'CreditCard'
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t('CreditCards.SelectFollowing').trim()}
      footer={<VQButton type="clear" title={t('CreditCards.Cancel')} onPress={onClose} />}
    >
      <ListItem
        icon={Eye}
        title={t('CreditCards.ViewPIN')}
        onPress={open(isCredit ? 'CreditCardCvv' : 'CardCvv')}
      />
      <ListItem
        icon={KeyRound}
        title={t('CreditCards.ChangePin')}
        onPress={open(isCredit ? 'CheckCVVCredit' : 'CheckCVV')}
      />
    </Sheet>
  )
}
