import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { CardTransaction } from '../../services/cards'
import type { CreditCardTransaction } from '../../services/heldCreditCards'
import type { CardParams } from '../../store/cardId'

type EntryParams = { isCreditCardScreen?: boolean } | undefined

/** Parameters name a card by its id. They never hold its number, PIN or CVV. */
export type CardStackRoutes = {
  EmptyCards: EntryParams
  LinkCard: undefined
  MyCards: undefined
  CardCvv: CardParams
  CheckCVV: CardParams
  CreditCardCvv: CardParams
  CheckCVVCredit: CardParams
  RequestCard: undefined
  CardHistory: CardParams
  CardHistoryDetails: { selectData: CardTransaction }
  CreditCardHistory: CardParams
  CCHistoryDetails: { selectData: CreditCardTransaction }
  CreditCardsSOA: CardParams
  RequestVisualCard: undefined
  ChargeVisualCard: { cardNumber: string; expiryDate: string }
  AddEditPrepaidCard: undefined
}

export type CardRoutes = {
  CardsStackScreen: Nested<CardStackRoutes>
  EmptyCards: EntryParams
}

const inner = {
  CardsStackScreen: [
    'LinkCard',
    'MyCards',
    'CardCvv',
    'CheckCVV',
    'CreditCardCvv',
    'CheckCVVCredit',
    'RequestCard',
    'CardHistory',
    'CardHistoryDetails',
    'CreditCardHistory',
    'CCHistoryDetails',
    'CreditCardsSOA',
    'RequestVisualCard',
    'ChargeVisualCard',
    'AddEditPrepaidCard',
  ],
} as const

export const cards: Flow<CardRoutes, typeof inner> = {
  load: loadScreens('CardsFlow'),
  routes: {
    CardsStackScreen: {},
    EmptyCards: {},
  },
  inner,
}
