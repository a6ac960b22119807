export type DeviceContact = {
  /** Given name, a blank and family name. */
  name: string
  /** As the holder wrote them. */
  numbers: string[]
  /** Address of a small picture. */
  image?: string
}

/** Needs the permission "contacts". */
export type Contacts = { list(): Promise<DeviceContact[]> }
