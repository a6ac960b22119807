import type { Card } from './areas/cards'
import { refuse, type Call } from './define'
import type { Wallet } from './state'
import { both } from './texts'

/** A limit in the format of the card services. Amounts are in dinars. */
type LimitRecord = {
  /** "1" shops, "2" internet, "3" cash machines. */
  TransCode: string
  /** "1" per day, "2" per month. */
  PeriodCode: string
  MaxAmount: string
  /** The limit for a single payment. Only set in records with the period "1". */
  AmountType: string
  RecoredCode: string
  InternetOrMail: string
}

/** A card's limits and settings, its PIN and its CVV. */
export type CardFile = {
  pin: string
  /** By default the last three digits of the card number. */
  cvv: string
  limits: LimitRecord[]
  contactless: { perPeriod: number; perPayment: number; code: string }
  /** In fils. Only used for credit cards. */
  credit: { limit: number; spent: number; paid: number }
}

const record = (code: string, channel: string, period: string, most: number, once = 0) => ({
  TransCode: channel,
  PeriodCode: period,
  MaxAmount: most.toFixed(3),
  AmountType: once ? once.toFixed(3) : '0',
  RecoredCode: code,
  InternetOrMail: channel === '2' ? 'I' : '',
})

/** A new card can pay in shops and withdraw cash. Internet payments are off. */
const newFile = (number: string): CardFile => {
  const code = (place: number) => `${number.slice(-4)}${place}`
  return {
    pin: '4826',
    cvv: number.slice(-3),
    limits: [
      record(code(1), '1', '1', 500, 200),
      record(code(2), '1', '2', 3000),
      record(code(3), '3', '1', 300, 150),
      record(code(4), '3', '2', 2000),
    ],
    contactless: { perPeriod: 100, perPayment: 40, code: code(5) },
    credit: { limit: 1_000_000, spent: 700_000, paid: 0 },
  }
}

export const fileOf = (wallet: Wallet, number: string) =>
  (wallet.cardFiles[number] ??= newFile(number))

/** Finds the holder's card by the number in a call. */
export function findCard({ wallet, params }: Call) {
  const { CardNumber = '', ExpDate } = params
  const cards: Card[] = [...wallet.cards, ...wallet.creditCards]
  const card = cards.find((one) => one.CardNumber === CardNumber)
  if (!card || (ExpDate !== undefined && ExpDate !== card.ExpiryDate.replace('/', '')))
    refuse(both('There is no such card in your wallet.', 'لا توجد بطاقة كهذه في محفظتك.'))
  return { card, file: fileOf(wallet, CardNumber) }
}

const wrongCode = 'Error Getting PIN Data'

/** Handlers that the services of prepaid and credit cards share. */
export const cardServices = {
  viewPin(call: Call) {
    const { file } = findCard(call)
    return call.params.CVV2 === file.cvv ? [{ PIN: file.pin }] : refuse(wrongCode)
  },
  changePin(call: Call) {
    const { file } = findCard(call)
    if (call.params.CVV2 !== file.cvv) refuse(both('The CVV is wrong.', 'رمز CVV غير صحيح.'))
    file.pin = call.params.PinBlock!
  },
  limits: (call: Call) => findCard(call).file.limits,
  setLimit(call: Call) {
    const { limits } = findCard(call).file
    const { TransTypeCode, PeriodCode, MaxAmount, AmountType, InternetOrMail } = call.params
    let code = call.params.RecoredCode!
    const old = limits.find(({ RecoredCode }) => RecoredCode === code)
    if (code && !old)
      refuse(both('This limit belongs to another card.', 'هذا الحد يعود إلى بطاقة أخرى.'))
    code ||= String(++call.state.lastReference)
    const next = {
      TransCode: TransTypeCode!,
      PeriodCode: PeriodCode!,
      MaxAmount: Number(MaxAmount).toFixed(3),
      AmountType: Number(AmountType) ? Number(AmountType).toFixed(3) : '0',
      RecoredCode: code,
      InternetOrMail: InternetOrMail!,
    }
    if (old) Object.assign(old, next)
    else limits.push(next)
  },
  contactless(call: Call) {
    const { perPeriod, perPayment, code } = findCard(call).file.contactless
    return [
      {
        LimitPerPireod: perPeriod.toFixed(3),
        PeriodCode: '1',
        RecoredCode: code,
        limitPerTrans: perPayment.toFixed(3),
      },
    ]
  },
  setContactless(call: Call) {
    const { contactless } = findCard(call).file
    contactless.perPeriod = Number(call.params.AmountCumulativePerDay)
    contactless.perPayment = Number(call.params.MaxAmount)
  },
}
