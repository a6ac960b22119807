import { nonEmptyText, record, Unreadable, optionalText, type Read, type ReadBy } from './core/read'

const members = record({
  requestId: optionalText,
  favoriteContent: optionalText,
  billName: optionalText,
  billerId: optionalText,
  /** Of a bill and an IBAN, which have no `favoriteContent`. */
  billerNumber: optionalText,
  serviceType: optionalText,
  /** "1" mobile number, "2" bill, "3" merchant, "4" IBAN */
  favType: nonEmptyText,
  billerName: optionalText,
  servicesIdentity: optionalText,
})
export type FavoriteRecord = ReadBy<typeof members>

/** A number, bill, merchant or IBAN that the holder keeps, as the server knows it. */
export const favourite: Read<FavoriteRecord> = (value) => {
  const read = members(value)
  if (!read.favoriteContent && !read.billerNumber) throw new Unreadable('no number')
  return read
}
