import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { useState } from 'react'
import { newId } from '../platform/newId'
import type { CardKind, CardRecord } from '../services/cards'
import { store, useAppSelector, type RootState } from './store'

const salt = newId()

/** Names a card until the client ends. Its number must stand in no route and be kept nowhere. */
export const cardId = ({ CardNumber }: Pick<CardRecord, 'CardNumber'>) =>
  bytesToHex(sha256(utf8ToBytes(salt + CardNumber))).slice(0, 16)

/** A card as routes name it. */
export type CardParams = { kind: CardKind; id: string }

const findIn = (state: RootState, { kind, id }: CardParams) => {
  const { RudazaCardList } = state.rudazaCardList
  const cards = kind === 'CreditCard' ? state.creditCardsList.CreditCardsList : RudazaCardList
  return cards?.find((card) => cardId(card) === id)
}

export const findCard = (card: CardParams) => findIn(store.getState(), card)

/** The card that a screen was opened for, also when the list has lost it since. */
export function useCard(card: CardParams) {
  const listed = useAppSelector((state) => findIn(state, card))
  const [first] = useState(listed)
  return listed ?? first
}
