import { t } from '../../i18n'
import { maskedNumber } from '../../payments/cards'
import type { PaymentOf, SummaryRow } from '../../payments/descriptor'
import type { CardRecord } from '../../services/cards'
import { cardId } from '../../store/cardId'
import { jordanNow } from '../../utils/dates'
import type { CardForm } from './programs'

export const PrepaidReuestTypeEnum = { New: '1', Renew: '2', Replace: '3' } as const
type RequestType = (typeof PrepaidReuestTypeEnum)[keyof typeof PrepaidReuestTypeEnum]

const titles = {
  1: 'cards.RequestPrepaidCardNew',
  2: 'cards.PrepaidCardRenewal_PS',
  3: 'cards.PrepaidCardReplacement_PS',
} as const

const DELIVERY_DAYS = 5
const day = (daysAhead = 0) => jordanNow().locale('en').add(daysAhead, 'day').format('MM/DD/YYYY')

type Order = {
  requestType: RequestType
  cardType: CardForm
  /** The card that is renewed or replaced. */
  card?: CardRecord
  cardColor?: string
  cardSize?: string
}

const row = (title: string, value: string): SummaryRow => ({ title, value, type: 'text' })

/** Builds the payment for a new, renewed or replaced prepaid card. */
export function prepaidOrder({
  requestType,
  cardType,
  card,
  cardColor = '',
  cardSize = '',
}: Order): PaymentOf<'PrepaidCard'> {
  return {
    paymentType: 'PrepaidCard',
    IsPromoCode: true,
    IsHaveReceipt: false,
    PrepaidCardData: {
      transactionInfo: [
        row(t('cards.TransactionType'), t(titles[requestType])),
        ...(card
          ? [
              row(t('cards.CardNumber'), maskedNumber(card.CardNumber)),
              row(t('cards.cardHolder'), card.NameOnCard),
            ]
          : []),
        row(t('cards.DeliveryFee'), t('cards.DeliveryFree')),
      ],
      amount: '0',
      PrepaidData: {
        address: 'amman',
        addressDetails: 'amman',
        cardColor,
        cardSize,
        cardType,
        city: '1',
        deliveryDate: day(DELIVERY_DAYS),
        entryDate: day(),
        payMethod: 'Online payment from the direct wallet',
        requestType,
        card: card ? cardId(card) : '',
      },
    },
  }
}
