import { nfc } from '../platform/nfc'
import type { CardRecord } from './cards'
import { done, unknown, type Answer } from './core/answer'
import { changes, shows } from './core/changes'

/** A phone that fails has told nothing, as a server whose answer is lost. */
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

/** Whether the phone can pay with a card, does so when none is chosen, and how many it has. */
export const getPhoneCard = shows(['phoneCards'], (card: string) => toAnswer(readCardState(card)))

/** The last digits of the cards that the phone can pay with, and of the default one. */
export const getPhoneCards = shows(['phoneCards'], () => toAnswer(nfc.list()))

/** Lets the phone pay with a card, unless it says no. The first one becomes the default. */
export const addPhoneCard = changes(['phoneCards'], (card: CardRecord) => toAnswer(add(card)))

/** Takes a card from the phone, unless it says no. */
export const removePhoneCard = changes(['phoneCards'], (card: string) => toAnswer(remove(card)))

/** Has the phone pay with this card when none is chosen, unless it says no. */
export const setDefaultPhoneCard = changes(['phoneCards'], (card: string) =>
  toAnswer(nfc.setDefault(card)),
)
