import { useState } from 'react'
import type { CardRecord } from '../../services/cards'
import { cardId } from '../../store/cardId'

/** The selected card of a deck, by default the first one. An index could point to another card after a reload. */
export function useSelectedCard(cards?: CardRecord[]) {
  const [chosen, setChosen] = useState('')
  const selected = Math.max(0, cards?.findIndex((card) => cardId(card) === chosen) ?? 0)
  const onSelect = (next: number) => cards?.[next] && setChosen(cardId(cards[next]))
  return { card: cards?.[selected], selected, onSelect }
}
