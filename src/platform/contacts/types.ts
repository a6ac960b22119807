export type DeviceContact = { name: string; numbers: string[] }

/** Needs the permission "contacts". */
export type Contacts = { list(): Promise<DeviceContact[]> }
