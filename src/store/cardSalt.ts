import { newId } from '../platform/newId'
import { otherPages } from '../platform/otherPages'
import { secureStore } from '../platform/secureStore'
import type { Answer } from '../services/core/answer'
import { shows } from '../services/core/changes'

const name = 'cardSalt'

let salt = ''
const opening = otherPages
  .inTurn(name, async () => {
    const stored = await secureStore.get(name)
    if (stored) return stored
    const made = newId()
    await secureStore.set(name, made)
    return made
  })
  // A phone that keeps nothing keeps no payment either.
  .catch(newId)
  .then((opened) => void (salt = opened))

/** Gives cards only when their ids can be made. */
export const withCardIds = <Given extends unknown[], Data>(
  list: (...given: Given) => Promise<Answer<Data>>,
) =>
  shows(['cards'], async (...given: Given) => {
    const [answer] = await Promise.all([list(...given), opening])
    return answer
  })

/** What makes the ids of cards: without it, a card's number could be found by trying them all. */
export const cardSalt = () => salt
