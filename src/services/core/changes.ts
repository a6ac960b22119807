import { withTimeout } from '../../utils/withTimeout'
import { listeners } from '../../utils/listeners'
import type { Answer } from './answer'

/**
 * A part of the holder's data on the server. Each service that changes or reads such data names its
 * topics.
 */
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
  /** Cards that are set up for contactless payment on this phone. */
  | 'phoneCards'
  | 'remittances'
  | 'recipients'
  | 'requesters'
  | 'transactions'
  /**
   * The wallet data that the server returns at a sign-in, such as CliQ and limits. After a change of
   * this topic the session is renewed, which loads the data again.
   */
  | 'walletRecord'

type Service<Given extends unknown[], Data> = (...given: Given) => Promise<Answer<Data>>
type Reread = (topics: readonly Topic[]) => Promise<unknown> | undefined

const changeStarted = listeners<void>()
const changedTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const shownTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const readers = new Set<Reread>()

/** A change waits this many milliseconds at most for the lists that are read again after it. */
const REREAD_TIMEOUT = 5000
/**
 * After a change without an answer, lists are read a second time this many milliseconds later: the
 * server may still have been working when the request timed out.
 */
const LATE_REREAD_DELAY = 20_000

/**
 * Declares a service that changes data on the server, with the topics that it changes:
 *
 *     export const freezeCard = changes(['cards'], privateService('FreezeCard', 'TL', ['CardNumber']))
 *
 * Whatever the outcome, everything that shows these topics is read again before the answer is
 * returned. A step (`useStep`) that contains such a call can't be cancelled, and reports the
 * outcome even when the holder has left the page.
 */
export const changes =
  <Given extends unknown[], Data>(topics: readonly Topic[], service: Service<Given, Data>) =>
  (...given: Given) => {
    changeStarted.tell()
    const call = service(...given).finally(() => reread(topics))
    void call.then(
      ({ outcome }) =>
        outcome === 'unknown' && setTimeout(() => void reread(topics), LATE_REREAD_DELAY),
      () => {},
    )
    changedTopics.set(call, topics)
    return call
  }

/**
 * Declares a service that reads data, with its topics. After a change of these topics, components
 * that show the data load it again.
 */
export const shows =
  <Given extends unknown[], Data>(topics: readonly Topic[], service: Service<Given, Data>) =>
  (...given: Given) => {
    const call = service(...given)
    shownTopics.set(call, topics)
    return call
  }

/** Adds a listener that is called when a change begins. */
export const onChangeBegun = changeStarted.add

/** The topics that a call changes; undefined for a call that only reads. */
export const changedBy = (call: Promise<unknown>) => changedTopics.get(call)
export const topicsOf = (call: Promise<unknown>) => shownTopics.get(call) ?? []

/**
 * Adds a listener that is called with the topics of each finished change. The change waits for the
 * promise that the listener returns.
 */
export function onChange(reader: Reread) {
  readers.add(reader)
  return () => void readers.delete(reader)
}

/** Reads everything again that shows these topics. */
export const reread = (topics: readonly Topic[]) =>
  withTimeout(REREAD_TIMEOUT, Promise.all([...readers].map((reader) => reader(topics)))).catch(
    () => {},
  )
