import type { Purpose } from './codes'
import type { Category, Kind } from './kinds'
import { overlay, type Partly } from './overlay'
import type { Both } from './texts'

/** One transaction of a wallet. A transfer between two wallets has one in each. */
export interface Transaction {
  reference: string
  at: string
  /** The kind by its name in the history. */
  kind: Kind
  category: Category
  /** In fils, negative for outgoing money. */
  amount: number
  fee: number
  /** The discount of a promo code, in fils. */
  discount: number
  balanceAfter: number
  /** The other side's wallet number or IBAN. */
  party: string
  /** The shop, the biller or the cash machine. */
  place: Both | string
  /** For card payments: the number of the card, and the merchant's group, "1" to "13". */
  card: string
  merchantGroup: string
  note: string
  /** The money was refunded. */
  isReturned: boolean
}

/** The change of the balance in fils: the amount with the fee and the discount. */
export const moved = ({ amount, fee, discount }: Transaction) => amount - fee + discount

export type WalletStatus = 'active' | 'blocked' | 'suspended' | 'frozen' | 'underReview'

/** Areas add their own members to `Wallet` and `State` by declaration merging. */
export interface Wallet {
  number: string
  fullName: Both
  status: WalletStatus
  password: string
  pin: string
  wrongPasswords: number
  wrongPins: number
  /** In fils. */
  balance: number
  /** Newest first. */
  transactions: Transaction[]
}

export interface State {
  wallets: Record<string, Wallet>
  /**
   * Private tokens expire after `lifetimeMs`. Those issued up to `endedBefore` have expired already. No
   * token that was issued up to `newKeysAt` is known any more.
   */
  tokens: { lifetimeMs: number; endedBefore: number; newKeysAt: number }
  /** The latest code sent to each number. */
  codes: Record<string, string>
  /** The codes that can still be used, by number and purpose. */
  sentCodes: Record<string, Partial<Record<Purpose, { code: string; tries: number }>>>
  /** The codes that verified a number, by number, latest first. */
  provenCodes: Record<string, string[]>
  /** The last SMS, newest first. */
  messages: { at: string; to: string; text: string }[]
  /** Successful payments by wallet and message id, with request and answer. */
  payments: Record<string, { request: string; answer: string }>
  lastReference: number
}

/** Creates an area's part of the state. `state` holds the parts of the areas before it. */
export type Seed = (state: State) => Partly<State>

/** The references of new transactions start here. Seeded ones are lower. */
export const FIRST_REFERENCE = 700_100_000

export const seedState = (seeds: Seed[]): State => {
  const state = {
    wallets: {},
    tokens: { lifetimeMs: 15 * 60_000, endedBefore: 0, newKeysAt: 0 },
    codes: {},
    sentCodes: {},
    provenCodes: {},
    messages: [],
    payments: {},
    lastReference: FIRST_REFERENCE,
  } as Partial<State> as State
  // Copied, since seeds may return constants, which changes of the state must not affect.
  for (const seed of seeds) overlay<State>(state, structuredClone(seed(state)))
  return state
}

/** Converts a mobile number from any format (7…, 9627…, 009627…, +9627…) to the wallet's number, 07…. */
export const walletNumber = (number = '') =>
  number.replace(/^(\+|00)?962/, '').replace(/^0?(7\d{8})$/, '0$1')

export const findWallet = (state: State, number?: string): Wallet | undefined =>
  Object.hasOwn(state.wallets, walletNumber(number))
    ? state.wallets[walletNumber(number)]
    : undefined
