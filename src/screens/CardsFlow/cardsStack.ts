import { stackOf } from '../../navigation/stackOf'
import { fillCardLink } from '../../store/flowForms'
import AddEditPrepaidCard from './AddEditPrepaidCard'
import CardHistory from './CardHistory'
import CardHistoryDetails from './CardHistoryDetails'
import CardsCVV from './CardsCVV'
import CheckCVV from './CheckCVV'
import ChargeVisualCard from './ChargeVisualCard'
import { CCHistoryDetails, CreditCardHistory } from './CreditCardHistory'
import CreditCardsSOA from './CreditCardsSOA'
import EmptyCards from './EmptyCards'
import LinkCard from './LinkCard'
import MyCards from './MyCards'
import RequestCard from './RequestCard'
import RequestVisualCard from './RequestVisualCard'
import type { CardStackRoutes } from './routes'

export const CardsStackScreen = stackOf<CardStackRoutes>(
  {
    EmptyCards,
    LinkCard,
    MyCards,
    CardCvv: CardsCVV,
    CheckCVV,
    CreditCardCvv: CardsCVV,
    CheckCVVCredit: CheckCVV,
    RequestCard,
    CardHistory,
    CardHistoryDetails,
    CreditCardHistory,
    CCHistoryDetails,
    CreditCardsSOA,
    RequestVisualCard,
    ChargeVisualCard,
    AddEditPrepaidCard,
  },
  { draft: fillCardLink },
)
