import { listeners } from '../../utils/listeners'
import type { Answer } from './answer'
import { once } from './once'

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
/** `isQuiet` tells that pages may go on showing what they have until newer data comes. */
type Reread = (topics: readonly Topic[], isQuiet: boolean) => Promise<unknown> | undefined

const changeStarted = listeners<void>()
const changedTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const shownTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const readers = new Set<Reread>()

/** For how many milliseconds a change waits for what is read again. Pages draw what takes longer as loading. */
export const REREAD_TIMEOUT = 5000
/**
 * After a change everything that shows it is read a second time this many milliseconds later: the server has
 * several machines, and the one that answers a read may not know the latest change yet.
 */
const LATE_REREAD_DELAY = 20_000
/** After this many milliseconds all machines of the server know a change. */
export const SYNC_TIME = 30_000

/**
 * Declares a service that changes data on the server, with the topics that it changes:
 *
 *     export const freezeCard = changes(['cards'], privateService('FreezeCard', 'TL', ['CardNumber']))
 *
 * Everything that shows these topics is read again before the answer is returned, and once more later. Only a refusal
 * is returned at once. A step (`useStep`) that contains such a call can't be cancelled, and reports the outcome even
 * when the holder has left the page.
 */
export const changes =
  <Given extends unknown[], Data>(topics: readonly Topic[], service: Service<Given, Data>) =>
  (...given: Given) => {
    changeStarted.tell()
    const answer = once(() => service(...given))
    const call = answer
      .then(
        ({ outcome }) => reread(topics, outcome === 'refused'),
        () => reread(topics),
      )
      .then(() => answer)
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

const readAgain = (topics: readonly Topic[], isQuiet: boolean) =>
  Promise.all([...readers].map((reader) => reader(topics, isQuiet)))

/** Reads everything again that shows these topics, now and once more later. */
export function reread(topics: readonly Topic[], isQuiet = false) {
  setTimeout(() => void readAgain(topics, true), LATE_REREAD_DELAY)
  return readAgain(topics, isQuiet)
}
