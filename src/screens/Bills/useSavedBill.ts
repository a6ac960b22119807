import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { EditFavorite, RemoveFromFavorite } from '../../services/favourites'
import { useBillInquiry } from '../../shared/useBillInquiry'
import { useStep } from '../../shared/useStep'
import type { BillStackRoutes } from './routes'

/** The actions on a saved bill. */
export function useSavedBill(navigation: Navigation<BillStackRoutes>) {
  const { run } = useStep()

  const change = (call: () => Promise<Answer>, follow?: () => void) =>
    run(async ({ ask }) => {
      await ask(call(), { title: t('TransferMoney.OperationFailed') })
      return follow
    })
  const contentOf = ({ favoriteContent: contact, requestId: _, ...bill }: FavoriteRecord) => ({
    ...bill,
    contact,
  })

  return {
    /** Opens the inquiry, filled in from the saved bill. */
    inquire: useBillInquiry((params) => navigation.navigate('BillInquiry', params)),
    rename: (bill: FavoriteRecord, name: string, follow: () => void) => {
      const billName = name.trim() || bill.billName
      const { requestId } = bill
      return change(() => EditFavorite({ ...contentOf(bill), billName, requestId }), follow)
    },
    remove: (bill: FavoriteRecord, follow?: () => void) =>
      change(() => RemoveFromFavorite({ ...contentOf(bill), billName: '' }), follow),
  }
}
