import type { CardRecord } from '../../services/cards'
import type { Answered } from '../../shared/useAnswer'

const PRO = '007'

/** Undefined until the cards are known. The server refuses the list to holders who have none. */
export function hasProCard({ data, isLoading, trouble }: Answered<CardRecord[] | null>) {
  const cards = trouble?.outcome === 'refused' ? null : data
  if (isLoading || cards === undefined) return
  return !!cards?.some(({ Program }) => Program === PRO)
}
