import { t } from '../i18n'
import { done, refused } from '../services/core/answer'
import { CreditCardMakePayment, VQ_AddEditPrepaidCard } from '../services/payments/cards'
import { CalcTransFeesWithPromo, type TransactionTypeCode } from '../services/payments/fees'
import { findCard } from '../store/cardId'
import { toFils } from '../utils/amounts'
import type { PrepaidCardData } from './descriptor'
import { line, payee, priceOf, type Family } from './rules'

/** By what is ordered (card, sticker, bracelet) and whether it is new, renewed or replaced. */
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

/** What ordering a prepaid card costs. */
export const calculatePrepaidCard = (
  {
    amount,
    PrepaidData,
  }: Pick<PrepaidCardData, 'amount'> & {
    PrepaidData: Pick<PrepaidCardData['PrepaidData'], 'requestType' | 'cardType'>
  },
  PromoCode = '',
) => CalcTransFeesWithPromo(GetTransTypeForPrepaid(PrepaidData), { Amount: amount, PromoCode })

/** Who looks over the holder's shoulder sees the last digits only. */
export const hidden = (number: string) => `•••• ${number.slice(-4)}`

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
    async pay({ PrepaidCardData: { PrepaidData } }, { pin }) {
      const { card } = PrepaidData
      const old = card ? findCard({ kind: 'DebitCard', id: card }) : undefined
      // Without its number the server would send a first card.
      if (card && !old) return refused(t('General.PleaseTryAgain'))
      return VQ_AddEditPrepaidCard({ ...PrepaidData, CardNumber: old?.CardNumber, PIN: pin })
    },
    isChargedAsQuoted: true,
    isFeeOnly: true,
    isToldByServer: true,
  },

  CreditCard: {
    identity: ({ CreditCardData: { cardNumber, amount } }) => [cardNumber, toFils(amount)],
    quote: ({ CreditCardData: { amount } }) => done(priceOf(toFils(amount))),
    rows: ({ CreditCardData }) => [
      payee(t('PaymentFlow.CardNumber'), hidden(CreditCardData.cardNumber)),
    ],
    pay: ({ CreditCardData: data }, { messageId, pin }) =>
      CreditCardMakePayment({
        Amount: data.amount,
        CardNumber: data.cardNumber,
        ExpDate: data.expiryDate,
        MSGGUID: messageId,
        PIN: pin,
      }),
    isSafeTwice: () => true,
  },

  ChargeCard: {
    identity: ({ ChargeCardData: { cardNumber, amount } }) => [cardNumber, toFils(amount)],
    quote: ({ ChargeCardData: { amount } }) =>
      done({ ...priceOf(toFils(amount), 2_000), total: toFils(amount) }),
    rows: ({ ChargeCardData }) => [
      line(t('TransferMoney.TransactionType'), t('PaymentFlow.ChargePrepaidCard')),
      line(t('PaymentFlow.CardNumber'), hidden(ChargeCardData.cardNumber)),
      payee(t('PaymentFlow.CardHolderName'), ChargeCardData.cardHoldersName),
    ],
  },
} satisfies Family<'PrepaidCard' | 'CreditCard' | 'ChargeCard'>
