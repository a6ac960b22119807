import { t } from '../i18n'
import { keyOf, type CardRecord } from '../services/cards'
import { done, refused, type Answer } from '../services/core/answer'
import { CreditCardMakePayment, VQ_AddEditPrepaidCard } from '../services/payments/cards'
import { CalcTransFeesWithPromo, type TransactionTypeCode } from '../services/payments/fees'
import { noAnswerText } from '../shared/messages'
import { findCard, type CardParams } from '../store/cardId'
import { toFils } from '../utils/amounts'
import type { PrepaidCardData } from './descriptor'
import { line, payee, priceOf, type Family } from './rules'

/** Fee codes by card type (1 card, 2 sticker, 3 bracelet), in the order new, renewed, replaced. */
const prepaidCodes: Record<string, TransactionTypeCode[]> = {
  1: ['304=>CardIssuance', '306=>CardRenew', '305=>CardReplace'],
  2: ['307=>StickerIssuance', '309=>StickerRenew', '308=>StickerReplace'],
  3: ['310=>BraceletIssuance', '312=>BraceletRenew', '311=>BraceletReplace'],
}
export const GetTransTypeForPrepaid = ({
  requestType,
  cardType,
}: Pick<PrepaidCardData['PrepaidData'], 'requestType' | 'cardType'>) =>
  prepaidCodes[cardType]?.[Number(requestType) - 1] ?? '311=>BraceletReplace'

/** The price of ordering a prepaid card. */
export const calculatePrepaidCard = (
  {
    amount,
    PrepaidData,
  }: Pick<PrepaidCardData, 'amount'> & {
    PrepaidData: Pick<PrepaidCardData['PrepaidData'], 'requestType' | 'cardType'>
  },
  PromoCode = '',
) => CalcTransFeesWithPromo(GetTransTypeForPrepaid(PrepaidData), { Amount: amount, PromoCode })

/** Calls `pay` with the card's record. A payment holds only the card's id, not its number. */
async function withCard(card: CardParams, pay: (card: CardRecord) => Promise<Answer>) {
  const found = await findCard(card)
  if (found.outcome === 'done') return pay(found.data)
  // No payment was sent yet, so a lost answer counts as refused, not as unknown.
  return found.outcome === 'refused' ? found : refused(noAnswerText())
}

/** Masks a card number but for its last four digits. */
export const maskedNumber = (number: string) => `••••\u00A0${number.slice(-4)}`

export default {
  PrepaidCard: {
    identity: ({ PrepaidCardData: { PrepaidData: data } }) => [
      data.requestType,
      data.cardType,
      data.card,
      data.cardColor,
      data.cardSize,
    ],
    quote: ({ PrepaidCardData }, promoCode) => calculatePrepaidCard(PrepaidCardData, promoCode),
    rows: ({ PrepaidCardData }) => PrepaidCardData.transactionInfo,
    purpose: () => t('PaymentFlow.Fees'),
    pay({ PrepaidCardData: { PrepaidData } }, { pin }) {
      const order = (CardNumber?: string) =>
        VQ_AddEditPrepaidCard({ ...PrepaidData, CardNumber, PIN: pin })
      const { card } = PrepaidData
      return card
        ? withCard({ kind: 'DebitCard', id: card }, ({ CardNumber }) => order(CardNumber))
        : order()
    },
    isFeeOnly: true,
    usesServerMessage: true,
  },

  CreditCard: {
    identity: ({ CreditCardData: { card, amount } }) => [card, toFils(amount)],
    quote: ({ CreditCardData: { amount } }) => done(priceOf(toFils(amount))),
    rows: ({ CreditCardData }) => [payee(t('PaymentFlow.CardNumber'), CreditCardData.shownNumber)],
    pay: ({ CreditCardData: data }, { messageId, pin }) =>
      withCard({ kind: 'CreditCard', id: data.card }, (card) => {
        const { CardNumber, ExpDate } = keyOf(card)
        const order = { Amount: data.amount, CardNumber, ExpDate }
        return CreditCardMakePayment({ ...order, MSGGUID: messageId, PIN: pin })
      }),
    isIdempotent: () => true,
  },

  ChargeCard: {
    identity: ({ ChargeCardData: { cardNumber, amount } }) => [cardNumber, toFils(amount)],
    quote: ({ ChargeCardData: { amount } }) =>
      done({ ...priceOf(toFils(amount), 2_000), total: toFils(amount) }),
    rows: ({ ChargeCardData }) => [
      line(t('TransferMoney.TransactionType'), t('PaymentFlow.ChargePrepaidCard')),
      line(t('PaymentFlow.CardNumber'), maskedNumber(ChargeCardData.cardNumber)),
      payee(t('PaymentFlow.CardHolderName'), ChargeCardData.cardHoldersName),
    ],
  },
} satisfies Family<'PrepaidCard' | 'CreditCard' | 'ChargeCard'>
