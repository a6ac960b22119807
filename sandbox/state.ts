import type { Purpose } from './codes'
import type { Category, Kind } from './kinds'
import { overlay, type Partly } from './overlay'
import type { Both } from './texts'

/** One movement of money, as its wallet sees it. */
export interface Transaction {
  reference: string
  at: string
  /** The kind in the history's words. */
  kind: Kind
  category: Category
  /** In fils, below zero for money that left. */
  amount: number
  fee: number
  /** What a promo code took off. */
  discount: number
  balanceAfter: number
  /** The other side's wallet number or IBAN. */
  party: string
  /** Where it was paid: a shop, a biller, a machine. */
  place: Both | string
  /** The number of the card that paid, and the merchant's group, "1" to "13", in what cards pay. */
  card: string
  merchantGroup: string
  note: string
  /** The money went back where it came from. */
  isReturned: boolean
}

/** What left or reached the wallet, in fils, with the fee and without what a promo code took off. */
export const moved = ({ amount, fee, discount }: Transaction) => amount - fee + discount

export type WalletStatus = 'active' | 'blocked' | 'suspended' | 'frozen' | 'underReview'

/** Areas add members of their own to these records by declaration merging. */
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
   * A private token serves `lifetimeMs`, then it has to be renewed. Tokens made up to
   * `endedBefore` count as expired at once.
   */
  tokens: { lifetimeMs: number; endedBefore: number }
  /** The latest code sent to each number. */
  codes: Record<string, string>
  /** The codes that may still be used, by number and by what they were sent for. */
  sentCodes: Record<string, Partial<Record<Purpose, { code: string; tries: number }>>>
  /** The codes that were typed right, by number, latest first. */
  provenCodes: Record<string, string[]>
  /** The last SMS, newest first. */
  messages: { at: string; to: string; text: string }[]
  /** Successful payments by wallet and message id: what was asked, and the answer. */
  payments: Record<string, { request: string; answer: string }>
  lastReference: number
}

/** Sees what the areas before it have laid down. */
export type Seed = (state: State) => Partly<State>

/** New transactions count on from here; older ones have lower numbers. */
export const FIRST_REFERENCE = 700_100_000

export const seedState = (seeds: Seed[]): State => {
  const state = {
    wallets: {},
    tokens: { lifetimeMs: 15 * 60_000, endedBefore: 0 },
    codes: {},
    sentCodes: {},
    provenCodes: {},
    messages: [],
    payments: {},
    lastReference: FIRST_REFERENCE,
  } as Partial<State> as State
  // Seeds may hand out constants, which the running state must not change.
  for (const seed of seeds) overlay<State>(state, structuredClone(seed(state)))
  return state
}

/** The wallet of a mobile number in any of its forms: 07…, 7…, 9627…, 009627…, +9627…. */
export const walletNumber = (number = '') =>
  number.replace(/^(\+|00)?962/, '').replace(/^0?(7\d{8})$/, '0$1')

export const findWallet = (state: State, number?: string): Wallet | undefined =>
  Object.hasOwn(state.wallets, walletNumber(number))
    ? state.wallets[walletNumber(number)]
    : undefined
