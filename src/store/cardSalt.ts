import { newId } from '../platform/newId'
import { otherPages } from '../platform/otherPages'
import { secureStore } from '../platform/secureStore'
import type { Answer } from '../services/core/answer'
import { shows } from '../services/core/changes'

const name = 'cardSalt'

let salt = ''
const readSalt = () =>
  otherPages
    .inTurn(name, async () => {
      const stored = await secureStore.get(name)
      if (stored) return stored
      const created = newId()
      await secureStore.set(name, created)
      return created
    })
    // If the secure store fails, the ids change with every start. That does no harm, since no
    // payment can be stored then either.
    .catch(newId)
    .then((value) => void (salt = value))
// Read the salt with the first card list, not at the start: a phone that starts the client while
// locked may refuse access.
let loading: ReturnType<typeof readSalt> | undefined
const loadSalt = () => (loading ??= readSalt())

/**
 * Wraps a service that lists cards: its answer waits until the salt is loaded, so that card ids can
 * be computed.
 */
export const withCardIds = <Given extends unknown[], Data>(
  list: (...given: Given) => Promise<Answer<Data>>,
) =>
  shows(['cards'], async (...given: Given) => {
    const [answer] = await Promise.all([list(...given), loadSalt()])
    return answer
  })

/**
 * The random salt of the card ids. Without it a card number could be found by hashing all possible
 * numbers.
 */
export const cardSalt = () => salt
