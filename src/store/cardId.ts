import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { useState } from 'react'
import { t } from '../i18n'
import { done, refused, type Answer } from '../services/core/answer'
import type { CardKind, CardRecord } from '../services/cards'
import { cardSalt } from './cardSalt'
import { allCards, fetchCreditCards, fetchRudazaCardsList } from './cardSlices'
import { store, useAppSelector } from './store'

/** Names a card on this phone, for good. Its number must stand in no route and be kept nowhere. */
export const cardId = ({ CardNumber }: Pick<CardRecord, 'CardNumber'>) =>
  bytesToHex(sha256(utf8ToBytes(cardSalt() + CardNumber))).slice(0, 16)

/** A card as routes name it. */
export type CardParams = { kind: CardKind; id: string }

const findIn = (state: unknown, { kind, id }: CardParams) => {
  const list = kind === 'CreditCard' ? fetchCreditCards : fetchRudazaCardsList
  return list.known(state, allCards)?.find((card) => cardId(card) === id)
}

/** The card of a payment, which may be opened before any page has asked for the cards. */
export async function findCard(card: CardParams): Promise<Answer<CardRecord>> {
  const fetchList = card.kind === 'CreditCard' ? fetchCreditCards : fetchRudazaCardsList
  const known = findIn(store.getState(), card)
  if (known) return done(known)
  const answer = await store.dispatch(fetchList(allCards))
  if (answer.outcome !== 'done') return answer
  const found = findIn(store.getState(), card)
  return found ? done(found) : refused(t('cards.NotThere'))
}

/** The card that a screen was opened for, also when the list has lost it since. */
export function useCard(card: CardParams) {
  const listed = useAppSelector((state) => findIn(state, card))
  const [first] = useState(listed)
  return listed ?? first
}
