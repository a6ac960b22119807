import { defineArea, endpoint, entityList, reply, service } from '../define'
import { pay } from '../ledger'
import { scene } from '../pictures'
import type { TransactionCode } from '../tariff'
import { both } from '../texts'

export type Card = {
  CardNumber: string
  /** "MM/YY" */
  ExpiryDate: string
  NameOnCard: string
  Status: 'Active' | 'Inactive' | 'Blocked'
  /** The card programme; "007" is the pro card. */
  Program: string
}
type CardArt = { programId: string; mainImage: string; textColor: string; cardType: string }

declare module '../state' {
  interface Wallet {
    /** The prepaid cards. */
    cards: Card[]
  }
  interface State {
    cardArt: CardArt[]
  }
}

/** The "MM/YY" some years from now. */
export const expiryIn = (years: number) => {
  const [year, month] = new Date().toISOString().split('-')
  return `${month}/${String(Number(year) + years).slice(-2)}`
}

const art = (programId: string, tone: 'blue' | 'navy' | 'green'): CardArt => ({
  programId,
  mainImage: scene('card', tone, 'chip'),
  textColor: '#FFFFFF',
  cardType: '1',
})

/** What a new, renewed and replaced one goes by: cards, stickers, bracelets. */
const orderCodes: Record<string, TransactionCode[]> = {
  1: ['304', '306', '305'],
  2: ['307', '309', '308'],
  3: ['310', '312', '311'],
}

const tokenOf = ({ CardNumber }: Card) => ({
  cardId: `card-${CardNumber.slice(-4)}`,
  consumerId: `consumer-${CardNumber.slice(-4)}`,
})

export default defineArea({
  seed: () => ({
    cardArt: [art('001', 'blue'), art('007', 'navy'), art('030', 'green')],
    wallets: {
      '0790000001': {
        cards: [
          {
            CardNumber: '5299110042317786',
            ExpiryDate: expiryIn(3),
            NameOnCard: 'LEILA HADDAD',
            Status: 'Active',
            Program: '001',
          },
          {
            CardNumber: '5299110077120934',
            ExpiryDate: expiryIn(2),
            NameOnCard: 'LEILA HADDAD',
            Status: 'Active',
            Program: '007',
          },
          {
            CardNumber: '5299110015608421',
            ExpiryDate: expiryIn(1),
            NameOnCard: 'LEILA HADDAD',
            Status: 'Blocked',
            Program: '030',
          },
        ],
      },
      '0790000003': {
        cards: [
          {
            CardNumber: '5299110033440915',
            ExpiryDate: expiryIn(2),
            NameOnCard: 'RANIA KHOURY',
            Status: 'Inactive',
            Program: '001',
          },
        ],
      },
    },
  }),

  private: {
    RudazaCardsList: service('TLP', 'Status', ({ wallet }) => wallet.cards),
    VQ_RequestNewPrepaidCardPOST: service(
      'TL',
      'address addressDetails cardColor cardSize cardType=1|2|3 city deliveryDate entryDate payMethod requestType=1|2|3 CardNumber {PIN}',
      (call) => {
        const { cardType, requestType } = call.params
        const code = orderCodes[cardType]![Number(requestType) - 1]!
        const sent = pay(call, { code, amount: 0, place: both('New card', 'بطاقة جديدة') })
        return reply({
          Msg: both(
            'Your order has been received. We will bring it to you.',
            'تم استلام طلبك، وسنوصله إليك.',
          ),
          Data: { TransactionReference: sent.reference },
        })
      },
    ),
    VQ_AppleAccessToken: service('TL', '', ({ wallet }) => ({
      accessToken_out: `wallet-${wallet.number}`,
    })),
  },

  rest: {
    'GET Cards/Get': entityList((state) => state.cardArt),
    // The record itself is the body here, without an envelope.
    'GET Cards/GetConfigurationCard': endpoint('', ({ state }) =>
      reply({ applePay: state.configuration.ApplePay?.valueOfConfiguration ?? false }),
    ),
    'GET MWCards/cards-list/speed': endpoint('LanguageID Password Status=0', ({ wallet }) =>
      wallet.cards.map((card) => ({ mwTokenIdsResponse: [tokenOf(card)] })),
    ),
  },
})
