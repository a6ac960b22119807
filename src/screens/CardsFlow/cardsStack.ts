import { Coming } from '../../navigation/Coming'
import { stackOf } from '../../navigation/stackOf'
import AddEditPrepaidCard from './AddEditPrepaidCard'
import CardHistory from './CardHistory'
import CardHistoryDetails from './CardHistoryDetails'
import CardsCVV from './CardsCVV'
import CheckCVV from './CheckCVV'
import EmptyCards from './EmptyCards'
import LinkCard from './LinkCard'
import type { CardStackRoutes } from './routes'

export const CardsStackScreen = stackOf<CardStackRoutes>({
  EmptyCards,
  LinkCard,
  MyCards: Coming,
  CardCvv: CardsCVV,
  CheckCVV,
  RequestCard: Coming,
  CardHistory,
  CardHistoryDetails,
  CreditCardHistory: Coming,
  CreditCardsSOA: Coming,
  DownloadStatment: Coming,
  RequestVisualCard: Coming,
  ChargeVisualCard: Coming,
  AddEditPrepaidCard,
})
