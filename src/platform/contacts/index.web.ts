import { simulatedPhone } from '../simulatedPhone'
import type { Contacts } from './types'

/** Browsers give pages no access to contacts. Only the simulated phone has some. */
export const contacts: Contacts = { list: async () => simulatedPhone?.contacts ?? [] }
