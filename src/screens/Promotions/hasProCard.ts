import type { CardRecord } from '../../services/cards'

const PRO = '007'

export const hasProCard = (cards?: CardRecord[] | null) =>
  !!cards?.some(({ Program }) => Program === PRO)
