import { nfc } from '../platform/nfc'
import type { CardRecord } from './cards'
import { done, unknown, type Answer } from './core/answer'
import { changes, shows } from './core/changes'

/** Returns `unknown` when the NFC module fails, like for a request without a reply. */
const toAnswer = <Data>(answer: Promise<Data>): Promise<Answer<Data>> =>
  answer.then(
    (data) => done(data),
    () => unknown,
  )

async function readCardState(card: string) {
  const count = await nfc.countCards()
  if (!count) {
    await nfc.clearDefault()
    return { count, isReady: false, isDefault: false }
  }
  return { count, isReady: await nfc.isReady(card), isDefault: await nfc.isDefault(card) }
}

async function add(card: CardRecord) {
  const isFirst = !(await nfc.countCards())
  const isStored = await nfc.add(card)
  if (isStored && isFirst) await nfc.setDefault(card.CardNumber)
  return isStored
}

async function remove(card: string) {
  if (!(await nfc.isReady(card))) return true
  const wasDefault = await nfc.isDefault(card)
  const isRemoved = await nfc.remove(card)
  if (isRemoved && wasDefault) await nfc.clearDefault()
  return isRemoved
}

/**
 * Whether the phone can pay with this card, whether it is the default one, and the number of cards
 * on the phone.
 */
export const getPhoneCard = shows(['phoneCards'], (card: string) => toAnswer(readCardState(card)))

/** The last digits of all cards on the phone, and of the default one. */
export const getPhoneCards = shows(['phoneCards'], () => toAnswer(nfc.list()))

/**
 * Adds a card to the phone. The data is false if the phone refused. The first card becomes the
 * default.
 */
export const addPhoneCard = changes(['phoneCards'], (card: CardRecord) => toAnswer(add(card)))

/** Removes a card from the phone. The data is false if the phone refused. */
export const removePhoneCard = changes(['phoneCards'], (card: string) => toAnswer(remove(card)))

/** Makes a card the default of the phone. The data is false if the phone refused. */
export const setDefaultPhoneCard = changes(['phoneCards'], (card: string) =>
  toAnswer(nfc.setDefault(card)),
)
