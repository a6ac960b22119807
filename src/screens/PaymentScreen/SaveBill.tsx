import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { AddToFavorite, type Favourite } from '../../services/favourites'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useStep } from '../../shared/useStep'

/** Replaces the Pay button when the holder only wants to save the bill as a favourite. */
export function SaveBill({ favourite }: { favourite: Favourite }) {
  const { run } = useStep()
  const keep = () =>
    run(async ({ ask }) => {
      await ask(AddToFavorite([favourite]), { title: t('TransferMoney.OperationFailed') })
      return () => navigate('BillersStackScreen', { screen: 'Menu' })
    })
  return <VQButton type="solid" title={t('Bills.addFav')} onPress={keep} />
}
