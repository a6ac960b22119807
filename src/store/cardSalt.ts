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
      const made = newId()
      await secureStore.set(name, made)
      return made
    })
    // A phone that keeps nothing keeps no payment either.
    .catch(newId)
    .then((opened) => void (salt = opened))
// With the first cards: a phone that starts the app while it is locked may refuse it.
let opening: ReturnType<typeof readSalt> | undefined
const open = () => (opening ??= readSalt())

/** Gives cards only when their ids can be made. */
export const withCardIds = <Given extends unknown[], Data>(
  list: (...given: Given) => Promise<Answer<Data>>,
) =>
  shows(['cards'], async (...given: Given) => {
    const [answer] = await Promise.all([list(...given), open()])
    return answer
  })

/** What makes the ids of cards: without it, a card's number could be found by trying them all. */
export const cardSalt = () => salt
