import { nonEmptyText, record, Unreadable, optionalText, type Read, type ReadBy } from './core/read'

const members = record({
  requestId: optionalText,
  favoriteContent: optionalText,
  billName: optionalText,
  billerId: optionalText,
  /** The number of a bill or an IBAN. These have no `favoriteContent`. */
  billerNumber: optionalText,
  serviceType: optionalText,
  /** "1" mobile number, "2" bill, "3" merchant, "4" IBAN */
  favType: nonEmptyText,
  billerName: optionalText,
  servicesIdentity: optionalText,
})
export type FavoriteRecord = ReadBy<typeof members>

/** A saved number, bill, merchant or IBAN, as the server sends it. */
export const favourite: Read<FavoriteRecord> = (value) => {
  const read = members(value)
  // Some bills have no number, such as donations.
  const isBill = read.favType === '2' && read.billerId
  if (!read.favoriteContent && !read.billerNumber && !isBill) throw new Unreadable('no number')
  return read
}
