import { defineArea, entityList, reply, service } from '../define'
import { scene } from '../pictures'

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
    VQ_AppleAccessToken: service('TL', '', ({ wallet }) => ({
      accessToken_out: `wallet-${wallet.number}`,
    })),
  },

  rest: {
    'GET Cards/Get': entityList((state) => state.cardArt),
    // The record itself is the body here, without an envelope.
    'GET Cards/GetConfigurationCard': ({ state }) =>
      reply({ applePay: state.configuration.ApplePay?.valueOfConfiguration ?? false }),
    'GET MWCards/cards-list/speed': ({ wallet }) =>
      wallet.cards.map((card) => ({ mwTokenIdsResponse: [tokenOf(card)] })),
  },
})
