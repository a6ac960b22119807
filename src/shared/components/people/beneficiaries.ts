import type { PhoneContact } from '../../../store/flowForms'
import type { FavoriteRecord } from '../../../services/favouriteRecord'
import { getMobileNumber, receiverOf } from '../../../utils/mobileNumbers'

/** Somebody whom the holder pays often. Without a known name the number stands for it. */
export type BeneficiaryTile = {
  name: string | null
  /** A number in its local form. */
  phone: string
  /** The same as the server keeps it. */
  contact: string
  image: string | null
}

/** The first contact with the number, in whatever form the phone book has it. */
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

/** Those who were paid lately stand first. */
export function byLastPayment(people: BeneficiaryTile[], recentReceivers: string[] = []) {
  const place = ({ phone }: BeneficiaryTile) =>
    recentReceivers.includes(phone) ? recentReceivers.indexOf(phone) : recentReceivers.length
  return [...people].sort((one, other) => place(one) - place(other))
}

/** The first word; of a name that has none before its first blank, what there is room for. */
export function labelOf({ name, phone }: BeneficiaryTile) {
  const text = name ?? phone
  const [first] = text.split(' ')
  return first || (text.length < 10 ? text : `${text.slice(0, 7)}...`)
}
