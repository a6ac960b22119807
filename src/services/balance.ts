import { shows } from './core/changes'
import { privateService } from './core/defineService'
import { amountText, record } from './core/read'

/** The server may leave out a balance of zero. */
const balance = record({ errorDescriptionField: (value) => amountText(value ?? 0) })

export const getBalance = shows(
  ['balance'],
  privateService('RudazaBalance', 'TLP', [], (data) => balance(data ?? {}).errorDescriptionField),
)
