import { withTimeout } from '../../utils/withTimeout'
import { listeners } from '../../utils/listeners'
import { mapAnswer, type Answer } from './answer'
import { shownWalletID } from './shownWalletID'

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
/** `isLate` tells that the topics were already read once since their last change. */
type Reread = (topics: readonly Topic[], isLate: boolean) => Promise<unknown> | undefined

const changeStarted = listeners<void>()
/** Tells the topics of a change without an answer. */
const changeLost = listeners<readonly Topic[]>()
const changedTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const shownTopics = new WeakMap<Promise<unknown>, readonly Topic[]>()
const readers = new Set<Reread>()

/** A change waits this many milliseconds at most for the lists that are read again after it. */
const REREAD_TIMEOUT = 5000
/**
 * After a change everything that shows it is read a second time this many milliseconds later: the server has
 * several machines, and the one that answers a read may not know the latest change yet.
 */
const LATE_REREAD_DELAY = 20_000
/**
 * After this many milliseconds all machines of the server know a change. Until then an answer without a confirmed
 * change doesn't undo it on the pages.
 */
export const SYNC_TIME = 30_000

/**
 * Declares a service that changes data on the server, with the topics that it changes:
 *
 *     export const freezeCard = changes(
 *       ['cards'],
 *       privateService('FreezeCard', 'TL', ['CardNumber']),
 *       ({ CardNumber }) => getCards.hold((cards) => cards.map(…)),
 *     )
 *
 * Whatever the outcome, everything that shows these topics is read again before the answer is returned, and once
 * more later. `confirm` is called when the server has done the change, to hold what is known to be true by then.
 *
 * A step (`useStep`) that contains such a call can't be cancelled, and reports the outcome even when the holder has
 * left the page.
 */
export const changes =
  <Given extends unknown[], Data>(
    topics: readonly Topic[],
    service: Service<Given, Data>,
    confirm?: (...given: NoInfer<Given>) => void,
  ) =>
  (...given: Given) => {
    changeStarted.tell()
    const walletID = shownWalletID()
    const call = service(...given)
      .then((answer) => {
        // Another holder may have signed in since.
        if (answer.outcome === 'done' && walletID === shownWalletID()) confirm?.(...given)
        if (answer.outcome === 'unknown') changeLost.tell(topics)
        return answer
      })
      .finally(() => reread(topics))
    changedTopics.set(call, topics)
    return call
  }

/** A confirmed change that answers may not have yet. */
type Held<Given extends unknown[], Data> = {
  update: (data: Data, ...given: Given) => Data
  walletID: string | undefined
  /** An answer came that didn't have the change. */
  isContradicted: boolean
}

/**
 * Declares a service that reads data, with its topics. After a change of these topics, components
 * that show the data load it again.
 *
 * `hold` applies a confirmed change to the answers of the next half minute. Its function gets the data and the
 * parameters of the request, and must not mind data that has the change already.
 */
export function shows<Given extends unknown[], Data>(
  topics: readonly Topic[],
  service: Service<Given, Data>,
) {
  const held = new Set<Held<Given, Data>>()
  // Nobody knows whether such a change has undone an earlier one.
  changeLost.add((touched) => {
    if (topics.some((topic) => touched.includes(topic))) held.clear()
  })

  function withHeld(read: Data, given: Given) {
    let data = read
    for (const change of held) {
      if (change.walletID !== shownWalletID()) continue
      const next = change.update(data, ...given)
      change.isContradicted ||= JSON.stringify(next) !== JSON.stringify(data)
      data = next
    }
    return data
  }
  function read(...given: Given) {
    const call = service(...given).then((answer) =>
      mapAnswer(answer, (data) => withHeld(data, given)),
    )
    shownTopics.set(call, topics)
    return call
  }
  function hold(update: Held<Given, Data>['update']) {
    const change = { update, walletID: shownWalletID(), isContradicted: false }
    held.add(change)
    setTimeout(() => {
      if (held.delete(change) && change.isContradicted) void readAgain(topics, true)
    }, SYNC_TIME)
  }
  return Object.assign(read, { hold })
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

const readAgain = (topics: readonly Topic[], isLate: boolean) =>
  withTimeout(
    REREAD_TIMEOUT,
    Promise.all([...readers].map((reader) => reader(topics, isLate))),
  ).catch(() => {})

/** Reads everything again that shows these topics, now and once more later. */
export function reread(topics: readonly Topic[]) {
  setTimeout(() => void readAgain(topics, true), LATE_REREAD_DELAY)
  return readAgain(topics, false)
}
