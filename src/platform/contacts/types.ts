export type DeviceContact = {
  /** Given and family name, with a blank between them. */
  name: string
  /** As typed in the phone's address book, in any format. */
  numbers: string[]
  /** URI of a thumbnail. */
  image?: string
}

/** Needs the permission "contacts". */
export type Contacts = { list(): Promise<DeviceContact[]> }
