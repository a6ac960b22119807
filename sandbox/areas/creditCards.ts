import { cardWork } from '../cardFiles'
import { defineArea, refuse, service } from '../define'
import { pay } from '../ledger'
import { lookup } from '../lookup'
import { toFils } from '../money'
import { both } from '../texts'
import { expiryIn, type Card } from './cards'

declare module '../state' {
  interface Wallet {
    creditCards: Card[]
  }
}

const areas = lookup(`
  1 | Amman, west    | عمان الغربية
  2 | Amman, east    | عمان الشرقية
  3 | Amman, centre  | وسط عمان
  4 | Irbid          | إربد
  5 | Zarqa          | الزرقاء
  6 | As-Salt        | السلط
  7 | Madaba         | مأدبا
  8 | Karak          | الكرك
  9 | Aqaba          | العقبة
`)

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000002': {
        creditCards: [
          {
            CardNumber: '5412750091845532',
            ExpiryDate: expiryIn(3),
            NameOnCard: 'KHALED NASSER',
            Status: 'Active',
            Program: '033',
          },
        ],
      },
    },
  }),

  private: {
    VQ_CC_CardsList: service('TLP', 'Status', ({ wallet }) => wallet.creditCards),
    VQ_CC_ViewCardPIN: service('TL', 'CVV2 CardNumber ExpDate', cardWork.viewPin),
    VQ_CC_ChangeCardPIN: service(
      'TL',
      'CVV2 CardNumber ExpDate FlagActivation=Y|N PinBlock',
      cardWork.changePin,
    ),

    VQ_CC_MakePaymnet: service('TL', 'Amount CardNumber ExpDate MSGGUID {PIN}', (call) => {
      const { Amount, CardNumber, ExpDate } = call.params
      const isPaid = (card: Card) =>
        card.CardNumber === CardNumber && card.ExpiryDate.replace('/', '') === ExpDate
      if (!Object.values(call.state.wallets).some(({ creditCards }) => creditCards.some(isPaid)))
        refuse(both('There is no such card.', 'لا توجد مثل هذه البطاقة.'))
      const card = `•••• ${CardNumber.slice(-4)}`
      const sent = pay(call, { code: 'creditCard', amount: toFils(Amount), party: card })
      return { TransactionReference: sent.reference }
    }),

    VQ_GetAreas: service('TL', '', () => areas),
  },
})
