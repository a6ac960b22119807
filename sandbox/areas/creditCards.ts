import { cardServices, fileOf, findCard } from '../cardFiles'
import { defineArea, endpoint, refuse, service } from '../define'
import { pay } from '../ledger'
import { lookup } from '../lookup'
import { dinars, toFils } from '../money'
import { drawStatement } from '../pdf'
import { both } from '../texts'
import { daysAgo, jordanTime } from '../times'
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

const purchases = [
  { days: 1, merchantName: 'Sweifieh Books', amount: 18_500, Description: 'Purchase' },
  { days: 3, merchantName: 'Cashback Rewards', amount: 2_250, Description: 'Cashback' },
  { days: 6, merchantName: 'Airlines  Office', amount: 240_000, Description: 'Purchase' },
  { days: 11, merchantName: 'Credit card Payment', amount: 150_000, Description: 'Payment' },
  { days: 18, merchantName: 'Abdoun Pharmacy', amount: 12_750, Description: 'Purchase' },
]

/** The date "DD/MM/YYYY", a number of days from now. */
const dayIn = (days: number) => {
  const { year, month, day } = jordanTime(daysAgo(-days))
  return `${day}/${month}/${year}`
}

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
    VQ_CC_CardsList: service('TLP', 'Status', ({ wallet }) => wallet.creditCards, {
      success: 'list',
    }),
    VQ_CC_ViewCardPIN: service('TL', 'CVV2 CardNumber ExpDate', cardServices.viewPin, {
      success: 'one',
    }),
    VQ_CC_ChangeCardPIN: service(
      'TL',
      'CVV2 CardNumber ExpDate FlagActivation=Y|N PinBlock',
      cardServices.changePin,
      { success: 'one' },
    ),

    VQ_CC_MakePaymnet: service('TL', 'Amount CardNumber ExpDate MSGGUID {PIN}', (call) => {
      const { Amount, CardNumber, ExpDate } = call.params
      const isPaid = (card: Card) =>
        card.CardNumber === CardNumber && card.ExpiryDate.replace('/', '') === ExpDate
      const owner = Object.values(call.state.wallets).find(({ creditCards }) =>
        creditCards.some(isPaid),
      )
      if (!owner) return refuse(both('There is no such card.', 'لا توجد مثل هذه البطاقة.'))
      const card = `•••• ${CardNumber.slice(-4)}`
      const sent = pay(call, { code: 'creditCard', amount: toFils(Amount), party: card })
      fileOf(owner, CardNumber).credit.paid += toFils(Amount)
      return { TransactionReference: sent.reference }
    }),

    VQ_CC_GetCardFullInfo: service(
      'TLN',
      'CardNumber ExpDate',
      (call) => {
        const { credit } = findCard(call).file
        const { limit, spent, paid } = credit
        const due = Math.max(0, Math.round(spent / 20) - paid)
        return {
          creditLimit: dinars(limit),
          availableBalance: dinars(limit - spent + paid),
          outstandingBalance: dinars(Math.max(0, spent - paid)),
          dueAmount: dinars(due),
          lastPaymentDate: due ? dayIn(20) : null,
        }
      },
      { success: 'data' },
    ),
    // Only the records of a day have the amount of a single payment.
    VQ_CC_GetCardRiskLimit: service(
      'TLN',
      'CardNumber ExpDate',
      (call) =>
        cardServices
          .limits(call)
          .map(({ AmountType, ...limit }) =>
            limit.PeriodCode === '1' ? { ...limit, AmountType } : limit,
          ),
      { success: 'list' },
    ),
    VQ_CC_SetCardlimits: service(
      'TL',
      'ExpDate CardNumber TransTypeCode=1|2|3 PeriodCode=1|2 MaxAmount InternetOrMail RecoredCode AmountType',
      cardServices.setLimit,
    ),
    VQ_CC_GetContactlessLimit: service('TLN', 'CardNumber ExpDate', cardServices.contactless, {
      success: 'list',
    }),
    VQ_CC_SetContactlesslimits: service(
      'TL',
      'ExpDate CardNumber AmountCumulativePerDay MaxAmount LocalOrInternational=L RecoredCode AmountType=1',
      cardServices.setContactless,
    ),
    // If there are no transactions, the service returns one empty row.
    VQ_CC_GetCardTransactionHistory: service(
      'TLN',
      'CardNumber ExpDate FromDate ToDate',
      (call) => {
        findCard(call)
        const day = (text: string) =>
          Date.parse(`20${text.split('/').reverse().join('-')}T00:00+03:00`)
        const [from, to] = [day(call.params.FromDate), day(call.params.ToDate) + 86_400_000]
        const found = purchases
          .map((row) => ({ ...row, at: Date.parse(daysAgo(row.days)) }))
          .filter(({ at }) => at >= from && at < to)
          .map(({ merchantName, amount, Description, at }) => {
            const { year, month, day, hour, minute } = jordanTime(new Date(at).toISOString())
            const tranDate = `${day}/${month}/${year}`
            return {
              merchantName,
              tranDate,
              tranAmout: dinars(amount),
              EntryDate: `${tranDate} ${hour}:${minute}`,
              Description,
              CardBin: call.params.CardNumber.slice(0, 6),
            }
          })
        return found.length ? found : [{ merchantName: null, CardBin: null, Description: null }]
      },
      { success: 'one' },
    ),

    VQ_GetAreas: service('TL', '', () => areas, { success: 'data' }),
    VQ_CC_GetAreaNames: service('TL', '', () => areas),
  },

  rest: {
    'POST SOA/Create_CC_SOA': endpoint(
      'cardNumber cycleDate expDate languageID=1|2',
      ({ params, keepFile }) => {
        const { cardNumber, cycleDate, languageID } = params
        const isArabic = languageID === '2'
        const [month, year] = cycleDate.split('/')
        const rows = purchases
          .map((row) => ({ ...row, ...jordanTime(daysAgo(row.days)) }))
          .filter((row) => row.month === month && String(row.year) === year)
        if (new Date(Number(year), Number(month) - 1) > new Date())
          refuse(both('There is no statement for this month.', 'لا يوجد كشف لهذا الشهر.'))
        const bytes = drawStatement({
          title: isArabic ? 'كشف حساب' : 'Statement of account',
          subtitle: `•••• ${cardNumber.slice(-4)} · ${cycleDate}`,
          summary: [],
          headings: isArabic ? ['التاريخ', 'التاجر', 'المبلغ'] : ['Date', 'Merchant', 'Amount'],
          rows: rows.map(({ day, merchantName, amount }) => [
            `${day}/${cycleDate}`,
            merchantName,
            dinars(amount),
          ]),
          isArabic,
        })
        return keepFile('statements', { name: 'statement.pdf', type: 'application/pdf', bytes })
      },
    ),
  },
})
