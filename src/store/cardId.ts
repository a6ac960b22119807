import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { useState } from 'react'
import { t } from '../i18n'
import { done, refused, type Answer } from '../services/core/answer'
import type { CardKind, CardRecord } from '../services/cards'
import { allCards, fetchCreditCards, fetchRudazaCardsList } from './cardSlices'
import { store, useAppSelector } from './store'

/** Stands for a card's number in routes and in the stored payments, which are encrypted. */
export const cardId = ({ CardNumber }: Pick<CardRecord, 'CardNumber'>) =>
  bytesToHex(sha256(utf8ToBytes(CardNumber))).slice(0, 16)

/** The card parameters of a route. */
export type CardParams = { kind: CardKind; id: string }

const findIn = (state: unknown, { kind, id }: CardParams) => {
  const list = kind === 'CreditCard' ? fetchCreditCards : fetchRudazaCardsList
  return list.known(state, allCards)?.find((card) => cardId(card) === id)
}

/** Finds the card of a payment. The card lists are fetched if no page has loaded them yet. */
export async function findCard(card: CardParams): Promise<Answer<CardRecord>> {
  const fetchList = card.kind === 'CreditCard' ? fetchCreditCards : fetchRudazaCardsList
  const known = findIn(store.getState(), card)
  if (known) return done(known)
  const answer = await store.dispatch(fetchList(allCards))
  if (answer.outcome !== 'done') return answer
  const found = findIn(store.getState(), card)
  return found ? done(found) : refused(t('cards.NotThere'))
}

/** The card of a screen. It stays available when the list no longer contains it. */
export function useCard(card: CardParams) {
  const listed = useAppSelector((state) => findIn(state, card))
  const [first] = useState(listed)
  return listed ?? first
}
