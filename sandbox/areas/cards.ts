import { cardServices, findCard, type CardFile } from '../cardFiles'
import {
  defineArea,
  endpoint,
  openService,
  entityList,
  refuse,
  reply,
  service,
  type Call,
} from '../define'
import { book, pay } from '../ledger'
import { dinars } from '../money'
import { scene } from '../pictures'
import type { TransactionCode } from '../tariff'
import { both } from '../texts'
import { jordanTime } from '../times'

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
    /** Settings by card number. Created when the card is first used. */
    cardFiles: Record<string, CardFile>
  }
  interface State {
    cardArt: CardArt[]
    /** Cards that were handed out and are not linked to a wallet yet. */
    looseCards: (Card & { customerId: string })[]
  }
}

/** The expiry date "MM/YY", a number of years from now. */
export const expiryIn = (years: number) => {
  const { year, month } = jordanTime(new Date().toISOString())
  return `${month}/${String(Number(year) + years).slice(-2)}`
}

const art = (programId: string, tone: 'blue' | 'navy' | 'green'): CardArt => ({
  programId,
  mainImage: scene('card', tone, 'chip'),
  textColor: '#FFFFFF',
  cardType: '1',
})

/** Transaction codes of a new, a renewed and a replaced card, sticker (2) or bracelet (3). */
const orderCodes: Record<string, TransactionCode[]> = {
  1: ['304', '306', '305'],
  2: ['307', '309', '308'],
  3: ['310', '312', '311'],
}

const MOST_DAYS = 92

/** A card's payments in a range of dates, newest first. */
function spending(call: Call) {
  const { FromDate = '', ToDate = '', CardNumber = '' } = call.params
  const days = (Date.parse(ToDate) - Date.parse(FromDate)) / 86_400_000
  if (!(days >= 0 && days <= MOST_DAYS)) refuse(`Period must not exceed ${MOST_DAYS} days`)
  findCard(call)
  return call.wallet.transactions.filter(({ card, at }) => {
    const { year, month, day } = jordanTime(at)
    const date = `${year}/${month}/${day}`
    return card === CardNumber && date >= FromDate && date <= ToDate
  })
}

const tokenOf = ({ CardNumber }: Card) => ({
  cardId: `card-${CardNumber.slice(-4)}`,
  consumerId: `consumer-${CardNumber.slice(-4)}`,
})

/** The answer of the services for virtual cards, since no demo wallet has one. */
const refuseVirtual = () =>
  refuse(both('There is no such card in your wallet.', 'لا توجد بطاقة كهذه في محفظتك.'))

export default defineArea({
  seed: () => ({
    cardArt: [art('001', 'blue'), art('007', 'navy'), art('030', 'green'), art('033', 'navy')],
    looseCards: [
      {
        CardNumber: '5299110064209157',
        ExpiryDate: expiryIn(3),
        NameOnCard: 'TARIQ ZOUBI',
        Status: 'Inactive',
        Program: '001',
        customerId: '40021187',
      },
    ],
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
    RudazaCardsList: service(
      'TLP',
      'Status',
      ({ wallet }) =>
        wallet.cards.length ? wallet.cards : refuse(both('There are no cards.', 'لا توجد بطاقات.')),
      { success: 'one' },
    ),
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
    ChangeRudazaCardStatus: service(
      'TLP',
      'CardNumber Status=2|3',
      (call) => {
        const { card } = findCard(call)
        card.Status = call.params.Status === '2' ? 'Active' : 'Inactive'
      },
      { success: 'one' },
    ),

    VQ_GetCardRiskLimit: service('TL', 'ExpDate CardNumber', cardServices.limits, {
      success: 'list',
    }),
    VQ_SetCardlimits: service(
      'TL',
      'ExpDate CardNumber TransTypeCode=1|2|3 PeriodCode=1|2 MaxAmount InternetOrMail RecoredCode AmountType',
      cardServices.setLimit,
    ),
    VQ_GetContactlessLimit: service('TL', 'ExpDate CardNumber', cardServices.contactless, {
      success: 'list',
    }),
    VQ_SetContactlesslimits: service(
      'TL',
      'ExpDate CardNumber AmountCumulativePerDay MaxAmount LocalOrInternational=L RecoredCode AmountType=1',
      cardServices.setContactless,
    ),
    VQ_ViewCardPIN: service('TL', 'ExpDate CVV2 CardNumber', cardServices.viewPin, {
      success: 'one',
    }),
    VQ_ChangeCardPIN: service(
      'TL',
      'CVV2 CardNumber ExpDate FlagActivation=Y|N PinBlock',
      cardServices.changePin,
      { success: 'one' },
    ),

    // If there are no payments, the service returns one empty row.
    VQ_GetCardTransHistory: service(
      'TL',
      'CardNumber FromDate ToDate PageNumber=1 PageSize=100',
      (call) => {
        const rows = spending(call).map(({ reference, amount, place, kind, at }) => {
          const { year, month, day, hour, minute } = jordanTime(at)
          return {
            CardBin: call.params.CardNumber.slice(0, 6),
            Description: kind,
            TransactionReference: reference,
            TransactionAmount: dinars(-amount),
            POS: place,
            EntryDate: `${day}/${month}/${year} ${hour}:${minute}`,
          }
        })
        return rows.length ? rows : [{ CardBin: null, Description: null }]
      },
      { success: 'one' },
    ),
    VQ_GetCardSpendHistory: service(
      'TL',
      'CardNumber FromDate ToDate PageNumber=1 PageSize=100',
      (call) => {
        const spent = spending(call).reduce((sum, { amount }) => sum - amount, 0)
        // A sum counts whatever the code is. Without payments there is none.
        return reply(spent ? { Response: 0, Amount: dinars(spent) } : { Amount: null })
      },
    ),

    VQ_ConfirmCardAssociation: service(
      'TL',
      'CardNumber ExpDate NameonCard TempCustID {PIN}',
      ({ state, wallet, params }) => {
        const found = state.looseCards.find(
          ({ CardNumber, ExpiryDate, NameOnCard, customerId }) =>
            CardNumber.endsWith(params.CardNumber) &&
            ExpiryDate.replace('/', '') === params.ExpDate &&
            NameOnCard === params.NameonCard.toUpperCase() &&
            customerId === params.TempCustID,
        )
        if (!found)
          return refuse(both('No card fits these details.', 'لا توجد بطاقة تطابق هذه البيانات.'))
        const { customerId: _, ...card } = found
        wallet.cards.push(card)
        state.looseCards = state.looseCards.filter((one) => one !== found)
      },
      { success: 'one' },
    ),
    VQ_CreateCardDeliveryRequest: service(
      'TL',
      'Address AreaID Dateofdelivery PaymentMethod=1|2 PromoCode RecieverFirstName RecieverFlag=1|2 RecieverMobileNnumber RecieverSeconedName TransId=210 {PIN}',
      ({ state, wallet, params }) => {
        const price = 6_500
        if (params.PaymentMethod === '2') {
          if (price > wallet.balance)
            refuse(both('Your balance is not enough.', 'رصيدك لا يكفي لإتمام العملية.'))
          book(state, wallet, { kind: 'Cards', amount: -price })
        }
        return reply({ Msg: both('We will bring your card.', 'سنوصل بطاقتك إليك.') })
      },
    ),

    VQ_TokenIDs: service(
      'TL',
      'ExpDate Las4Digit',
      ({ wallet, params }) =>
        [...wallet.cards, ...wallet.creditCards]
          .filter(({ CardNumber }) => CardNumber.endsWith(params.Las4Digit))
          .map(tokenOf),
      { success: 'data' },
    ),
    VQ_TokenRegistration: service('TL', 'ExpDate Las4Digit', () => null),
    RudazaVCardCreate: service('TL', '', () => null),
    RudazaVCardList: service('TLN', '', () => []),
    RudazaVCardHistory: service('TLN', '', () => []),
    RudazaVCardCVV: service('TLN', 'CardNumber ExpDate', refuseVirtual),
    RudazaVCardListLimit: service('TLN', 'CardNumber ExpDate', refuseVirtual),
    RudazaVCardReload: service('TLN', 'ExpDate Amount CardNumber', refuseVirtual),
    RudazaVCardDeductAmount: service('TLN', 'CardNumber ExpDate Amount', refuseVirtual),
    RudazaVCardChangeStatus: service('TLN', 'ExpDate Action PIN CardNumber Status', refuseVirtual),
    VQ_CardsListTokens: service('TL', 'Status', ({ wallet }) => wallet.cards.map(tokenOf)),
    VQ_TokenCardSuspend: service('TL', 'ExpDate Las4Digit', () => null),
    VQ_ResetCardPINCounter: service('TL', 'ExpDate CardNumber', (call) => void findCard(call)),
    VQ_ViewCardCVV: service('TL', 'CardNumber ExpDate', (call) => [
      { CVV2: findCard(call).card.CardNumber.slice(-3) },
    ]),
    VQ_GetCardPeriodTypesPOST: service('TL', '', () => [
      { Value: '1', Txt: both('Daily', 'يومي') },
      { Value: '2', Txt: both('Monthly', 'شهري') },
    ]),
    VQ_GetCardTransactionTypesPOST: service('TL', '', () => [
      { Value: '1', Txt: both('Shops', 'المحلات') },
      { Value: '2', Txt: both('Internet', 'الإنترنت') },
      { Value: '3', Txt: both('Cash machines', 'الصرافات الآلية') },
    ]),
    VQ_AppleAccessToken: service(
      'TL',
      '',
      ({ wallet }) => ({ accessToken_out: `wallet-${wallet.number}` }),
      { success: 'data' },
    ),
  },

  public: {
    VQ_AppleAccessTokWithoutTok: openService('WalletId LanguageID=1', ({ params }) => ({
      accessToken_out: `wallet-${params.WalletId}`,
    })),
  },

  rest: {
    'GET Cards/Get': entityList((state) => state.cardArt),
    // This endpoint returns its record without an envelope.
    'GET Cards/GetConfigurationCard': endpoint('', ({ state }) =>
      reply({ applePay: state.configuration.ApplePay?.valueOfConfiguration ?? false }),
    ),
    'GET MWCards/cards-list/speed': endpoint('LanguageID Password Status=0', ({ wallet }) =>
      wallet.cards.map((card) => ({ mwTokenIdsResponse: [tokenOf(card)] })),
    ),
  },
})
