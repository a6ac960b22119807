import { filled, record, Unreadable, word, type Read, type ReadBy } from './core/read'

const members = record({
  requestId: word,
  favoriteContent: word,
  billName: word,
  billerId: word,
  /** Of a bill and an IBAN, which have no `favoriteContent`. */
  billerNumber: word,
  serviceType: word,
  /** "1" mobile number, "2" bill, "3" merchant, "4" IBAN */
  favType: filled,
  billerName: word,
  servicesIdentity: word,
})
export type FavoriteRecord = ReadBy<typeof members>

/** A number, bill, merchant or IBAN that the holder keeps, as the server knows it. */
export const favourite: Read<FavoriteRecord> = (value) => {
  const read = members(value)
  if (!read.favoriteContent && !read.billerNumber) throw new Unreadable('no number')
  return read
}
