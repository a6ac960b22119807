import { simulatedPhone } from '../simulatedPhone'
import type { Contacts } from './types'

/** Browsers keep the holder's contacts to themselves. */
export const contacts: Contacts = { list: async () => simulatedPhone?.contacts ?? [] }
