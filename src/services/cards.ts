import type { Answer } from './core/answer'
import { privateService } from './core/defineService'
import { filled, given, record, rows, word, type ReadBy } from './core/read'
import { lookupItem } from './lookups'

export const card = record({
  CardNumber: filled,
  /** "MM/YY" */
  ExpiryDate: word,
  NameOnCard: word,
  /** "Active" or "Blocked"; anything else is inactive. */
  Status: word,
  /** "007" is the pro card. */
  Program: word,
})
export type CardRecord = ReadBy<typeof card>

/** `Status` "0" asks for all cards. */
export type CardsQuery = { Status: string }

const prepaidCards = privateService('RudazaCardsList', 'TLP', ['Status'], rows(card))

/** The prepaid cards, or null for a wallet without any: any code but 1 says so as well. */
export async function getPrepaidCards(query: CardsQuery): Promise<Answer<CardRecord[] | null>> {
  const answer = await prepaidCards(query)
  const hasNone = answer.outcome === 'done' && !(answer.code === 1 && answer.data.length)
  return hasNone ? { ...answer, data: null } : answer
}

/** Only a list that is there says that the holder has no credit card. */
export const getCreditCards = privateService(
  'VQ_CC_CardsList',
  'TLP',
  ['Status'],
  given(rows(card)),
)

/** Where a card can be delivered. */
export const getAreas = privateService('VQ_GetAreas', 'TL', [], rows(lookupItem))
