import { Contact, ContactField } from 'expo-contacts'
import type { Contacts } from './types'

const { GIVEN_NAME, FAMILY_NAME, PHONES, THUMBNAIL } = ContactField

export const contacts: Contacts = {
  async list() {
    const found = await Contact.getAllDetails([GIVEN_NAME, FAMILY_NAME, PHONES, THUMBNAIL] as const)
    return found.map(({ givenName, familyName, phones, thumbnail }) => ({
      name: `${givenName ?? ''} ${familyName ?? ''}`,
      numbers: (phones ?? []).flatMap((phone) => phone.number ?? []),
      image: thumbnail ?? undefined,
    }))
  },
}
