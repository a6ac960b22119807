import { filled, or, record, text, type ReadBy } from './core/read'

const word = or(text, '')

/** A number, bill, merchant or IBAN that the holder keeps, as the server knows it. */
export const favourite = record({
  requestId: word,
  favoriteContent: filled,
  billName: word,
  billerId: word,
  billerNumber: word,
  serviceType: word,
  /** "1" mobile number, "2" bill, "3" merchant, "4" IBAN */
  favType: filled,
  billerName: word,
  servicesIdentity: word,
})
export type FavoriteRecord = ReadBy<typeof favourite>
