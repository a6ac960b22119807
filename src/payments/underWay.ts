import { getSecureWalletID } from '../services/core/deviceStorage'
import type { Quote } from '../services/payments/fees'
import { sealedStore } from '../store/sealedStore'
import { toFils, type Fils } from '../utils/amounts'
import type { Payment } from './descriptor'

/** A payment that was sent and may have been done. It has all that it takes to send it again. */
export type UnderWay = {
  holder: string
  payment: Payment
  messageId: string
  /** What the holder knows it by. */
  payee: string
  total: Fils
  quote: Quote
  promoCode: string
  typed: string | null
}

/** Words in the holder's language, and what the same inquiry answers differently each time. */
const passing = new Set([
  'Txt',
  'Description',
  'Quota',
  'billerName',
  'categoryName',
  'donationProviderName',
  'exchangeRate',
  'provider',
  'receiverCountryName',
  'region',
  'serviceTypeText',
  'title',
  'transactionCannel',
  'validationCode',
])

/** What makes a payment the same when it is put together again. */
export const contentOf = (payment: Payment) =>
  JSON.stringify(payment, function (this: object, name: string, value: unknown) {
    // A merchant is known by its service's name, a bill by codes.
    const isPassing = passing.has(name) || (name === 'serviceName' && 'biller_code' in this)
    if (isPassing) return
    // "5" and "5.00" are as much.
    return /^(send)?amount(data)?$/i.test(name) ? toFils(value as string) : value
  })

const kept = sealedStore('paymentsUnderWay')

async function read(): Promise<UnderWay[]> {
  try {
    const stored: unknown = JSON.parse((await kept.get()) ?? '[]')
    return Array.isArray(stored) ? stored.filter((one) => one?.payment && one.messageId) : []
  } catch {
    return []
  }
}

// One after the other, so that none writes over what another has just kept.
let last: Promise<unknown> = Promise.resolve()
function change(next: (all: UnderWay[]) => UnderWay[]) {
  const changed = last.then(async () => kept.set(JSON.stringify(next(await read()))))
  last = changed.catch(() => {})
  return changed
}

const without = (messageId: string) => (all: UnderWay[]) =>
  all.filter((one) => one.messageId !== messageId)

/**
 * What this phone has sent without knowing yet what became of it. It outlives the page, the session
 * and the app, sealed, so that the same payment is never made anew under another message id.
 */
export const paymentsUnderWay = {
  async ofHolder() {
    const holder = await getSecureWalletID().catch(() => null)
    return (await read()).filter((one) => one.holder === holder)
  },
  keep: (one: UnderWay) => change((all) => [...without(one.messageId)(all), one]),
  drop: (messageId: string) => change(without(messageId)),
}
