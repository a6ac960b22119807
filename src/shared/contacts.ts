import { contacts } from '../platform/contacts'
import type { PhoneContact } from '../store/flowForms'
import { t } from '../i18n'
import { numberReplaceRegEx } from '../utils/inputRules'
import { getMobileNumber, receiverOf } from '../utils/mobileNumbers'
import { contactsPermission, permissionOnce } from './permissions'

/** The phone's contacts, with one entry per number. Throws without the permission. */
export async function destructureContacts(ask = contactsPermission): Promise<PhoneContact[]> {
  if (!(await ask())) throw new Error('permission_denied')
  const people = await contacts.list()
  return people.flatMap(({ name, numbers, image }) =>
    numbers.map((number) => ({ number: numberReplaceRegEx(number), name, image })),
  )
}

/** The phone's contacts for the names beside numbers; none without the permission. */
export const knownContacts = () =>
  destructureContacts(() => permissionOnce('contacts')).catch((): PhoneContact[] => [])

/**
 * The contacts by their numbers, which have the form of `receiverOf`. Of several contacts with a number the first
 * counts.
 */
export const byNumber = (contacts: PhoneContact[]) =>
  new Map(contacts.toReversed().map((contact) => [receiverOf(contact.number), contact]))

/** Whether the app may read the contacts; requests the permission if needed. */
export const checkPermission = contactsPermission

/** The contact with a number, or "permission_denied" without the permission. */
export async function getContactInfo(number: string) {
  if (!(await checkPermission())) return 'permission_denied'
  const wanted = getMobileNumber(number)
  const found = (await destructureContacts()).find(
    (contact) => !!wanted && getMobileNumber(contact.number) === wanted,
  )
  return found && { ...found, number: numberReplaceRegEx(number) }
}

/** Sorted by name, letter by letter; of entries with one number only the first stays. */
export function toContactList(entries: PhoneContact[]) {
  const sorted = [...entries].sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0))
  const seen = new Set<string>()
  return sorted.filter(({ number }) => {
    // Phone books may have one number in several formats.
    const known = getMobileNumber(number) || number
    return !seen.has(known) && seen.add(known)
  })
}

/** The first letters of the first and last Latin word; other alphabets have none. */
export function getNameInitials(name: string) {
  const letters = name.match(/\b\S/g) ?? []
  return [letters[0], letters.length > 1 ? letters.at(-1) : '']
    .join('')
    .replace(/\d/g, '')
    .toUpperCase()
}

/** The wallets of contacts, and a text that names those whose number is no Jordanian mobile number. */
export function walletsOf(contacts: PhoneContact[]) {
  const strangers = contacts.filter(({ number }) => !getMobileNumber(number))
  const names = strangers.map(({ name, number }) => name.trim() || number).join(', ')
  return {
    wallets: contacts.map(({ number }) => getMobileNumber(number)).filter(Boolean),
    refusal: names && t('General.NoJordanianNumber', { names }),
  }
}
