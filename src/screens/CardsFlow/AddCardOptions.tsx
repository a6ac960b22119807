import Link from 'lucide/dist/esm/icons/link.mjs'
import Plus from 'lucide/dist/esm/icons/plus.mjs'
import RefreshCw from 'lucide/dist/esm/icons/refresh-cw.mjs'
import Replace from 'lucide/dist/esm/icons/replace.mjs'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { CardRecord } from '../../services/cards'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { isExpiring } from './expiry'
import { PrepaidReuestTypeEnum, prepaidOrder } from './prepaidOrder'
import { getCardTypeByProgramNumber, isReplaceable } from './programs'
import type { CardStackRoutes } from './routes'
import { useActiveOnly } from './useActiveOnly'

type Props = {
  visible: boolean
  onClose: () => void
  /** The card that may be renewed or replaced. */
  CardInfo: CardRecord
  navigation: Navigation<CardStackRoutes>
}

/** Menu to link a card, order a new one, or renew or replace the selected one. */
export function AddCardOptions({ visible, onClose, CardInfo: card, navigation }: Props) {
  const { whenActive, notice } = useActiveOnly()
  // The price depends on the card's type, so cards of an unknown type can't be renewed or replaced.
  const cardType = isReplaceable(card.Program)
    ? getCardTypeByProgramNumber(card.Program)
    : undefined
  const isOld = isExpiring(card.ExpiryDate)
  const requestType = isOld ? PrepaidReuestTypeEnum.Renew : PrepaidReuestTypeEnum.Replace

  const choose = (action: () => void) => () => {
    onClose()
    whenActive(action)()
  }
  return (
    <>
      <Sheet
        visible={visible}
        onClose={onClose}
        title={t('cards.RequestNewCard')}
        footer={<VQButton type="solid" title={t('CreditCards.Cancel')} onPress={onClose} />}
      >
        <ListItem
          icon={Link}
          title={t('cards.linkCardNew')}
          onPress={choose(() => navigation.navigate('LinkCard'))}
        />
        <ListItem
          icon={Plus}
          title={t('cards.RequestPrepaidCard')}
          onPress={choose(() => navigation.navigate('AddEditPrepaidCard'))}
        />
        {cardType && (
          <ListItem
            icon={isOld ? RefreshCw : Replace}
            title={t(
              isOld ? 'cards.RenewalPrepaidCardRequest' : 'cards.ReplacementPrepaidCardRequest',
            )}
            onPress={choose(() =>
              navigation.navigate('PaymentScreen', {
                dataToProcess: prepaidOrder({ requestType, cardType, card }),
              }),
            )}
          />
        )}
      </Sheet>
      {notice}
    </>
  )
}
