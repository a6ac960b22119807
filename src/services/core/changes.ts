import { withTimeout } from '../../utils/withTimeout'
import { listeners } from '../../utils/listeners'
import type { Answer } from './answer'

/** What the server keeps of a holder: changes say what they touch, lists and figures what they show. */
export type Topic =
  | 'aliases'
  | 'balance'
  | 'cardLimits'
  | 'cards'
  | 'creditCardRequest'
  | 'devices'
  | 'favourites'
  | 'moneyRequests'
  | 'notifications'
  | 'payMeLinks'
  /** The cards that the phone itself can pay with. */
  | 'phoneCards'
  | 'remittances'
  | 'recipients'
  | 'requesters'
  | 'transactions'
  /** What a sign-in tells of the wallet, such as CliQ and limits. The session is renewed by itself. */
  | 'walletRecord'

type Service<Given extends unknown[], Data> = (...given: Given) => Promise<Answer<Data>>
type Reread = (topics: readonly Topic[]) => Promise<unknown> | undefined

const beginnings = listeners<void>()
const changing = new WeakMap<Promise<unknown>, readonly Topic[]>()
const showing = new WeakMap<Promise<unknown>, readonly Topic[]>()
const readers = new Set<Reread>()

/** How long an outcome waits for the lists that it touches, in milliseconds. */
const REREAD_TIME = 5000
/** The server may still be at work when the client has given up waiting for it. */
const LATE = 20_000

/**
 * Declares a service that changes something at the server, and what it touches:
 *
 *     export const freezeCard = changes(['cards'], privateService('FreezeCard', 'TL', ['CardNumber']))
 *
 * Whatever came of it, all that shows these topics is read again before the answer is given. The step
 * (`useStep`) in which it happens hears of it, goes on to its end and tells the outcome wherever the
 * holder is by then.
 */
export const changes =
  <Given extends unknown[], Data>(topics: readonly Topic[], service: Service<Given, Data>) =>
  (...given: Given) => {
    beginnings.tell()
    const call = service(...given).finally(() => reread(topics))
    void call.then(
      ({ outcome }) => outcome === 'unknown' && setTimeout(() => void reread(topics), LATE),
      () => {},
    )
    changing.set(call, topics)
    return call
  }

/** Declares a service that reads what changes touch: who shows its answer reads it again after them. */
export const shows =
  <Given extends unknown[], Data>(topics: readonly Topic[], service: Service<Given, Data>) =>
  (...given: Given) => {
    const call = service(...given)
    showing.set(call, topics)
    return call
  }

/** Hears of every change that begins. */
export const onChangeBegun = beginnings.add

/** What a call changes; undefined for one that changes nothing. */
export const changedBy = (call: Promise<unknown>) => changing.get(call)
export const topicsOf = (call: Promise<unknown>) => showing.get(call) ?? []

/** Hears of every change that has ended, and gives what is to be waited for. */
export function onChange(reader: Reread) {
  readers.add(reader)
  return () => void readers.delete(reader)
}

/** Has everything that shows these topics read again. */
export const reread = (topics: readonly Topic[]) =>
  withTimeout(REREAD_TIME, Promise.all([...readers].map((reader) => reader(topics)))).catch(
    () => {},
  )
