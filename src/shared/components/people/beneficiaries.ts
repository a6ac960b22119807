import type { PhoneContact } from '../../../store/flowForms'
import type { FavoriteRecord } from '../../../services/favouriteRecord'
import { receiverOf } from '../../../utils/mobileNumbers'
import { byNumber } from '../../contacts'

/** A favourite recipient. Without a known name the number is shown instead. */
export type BeneficiaryTile = {
  name: string | null
  /** The number in its local format. */
  phone: string
  /** The number as the server stores it. */
  contact: string
  image: string | null
}

export function beneficiariesOf(
  favourites: FavoriteRecord[],
  contacts: PhoneContact[],
  favType: string,
): BeneficiaryTile[] {
  const known = byNumber(contacts)
  return favourites
    .filter((favourite) => favourite.favType === favType)
    .map(({ favoriteContent: contact = '', billName }) => {
      const phone = receiverOf(contact)
      const person = known.get(phone)
      const name = person?.name ?? (billName || null)
      return { name, phone, contact, image: person?.image ?? null }
    })
}

/** Sorts by the latest payment, the newest first. */
export function byLastPayment(people: BeneficiaryTile[], recentReceivers: string[] = []) {
  const place = ({ phone }: BeneficiaryTile) =>
    recentReceivers.includes(phone) ? recentReceivers.indexOf(phone) : recentReceivers.length
  return [...people].sort((one, other) => place(one) - place(other))
}

/** The first word of the name, or the beginning of a name that starts with a blank. */
export function labelOf({ name, phone }: BeneficiaryTile) {
  const text = name ?? phone
  const [first] = text.split(' ')
  return first || (text.length < 10 ? text : `${text.slice(0, 7)}...`)
}
