import type { PhoneContact } from '../../../store/flowForms'
import type { FavoriteRecord } from '../../../services/favouriteRecord'
import { getMobileNumber, receiverOf } from '../../../utils/mobileNumbers'

/** A favourite recipient. Without a known name the number is shown instead. */
export type BeneficiaryTile = {
  name: string | null
  /** The number in its local format. */
  phone: string
  /** The number as the server stores it. */
  contact: string
  image: string | null
}

/** The first contact with the number, whatever its format in the phone book. */
export const contactOf = (number: string, contacts: PhoneContact[]) => {
  const wallet = getMobileNumber(number)
  return contacts.find(
    (contact) =>
      contact.number === number || (!!wallet && getMobileNumber(contact.number) === wallet),
  )
}

export const beneficiariesOf = (
  favourites: FavoriteRecord[],
  contacts: PhoneContact[],
  favType: string,
): BeneficiaryTile[] =>
  favourites
    .filter((favourite) => favourite.favType === favType)
    .map(({ favoriteContent: contact = '', billName }) => {
      const known = contactOf(contact, contacts)
      const name = known?.name ?? (billName || null)
      return { name, phone: receiverOf(contact), contact, image: known?.image ?? null }
    })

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
