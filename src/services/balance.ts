import { shows } from './core/changes'
import { privateService } from './core/defineService'
import { number, record, text, type Read } from './core/read'

/** An amount in dinars, as the server writes it. */
export const amountText: Read<string> = (value) => {
  number(value)
  return text(value)
}

/** The server may leave out a balance of zero. */
const balance = record({ errorDescriptionField: (value) => amountText(value ?? 0) })

export const getBalance = shows(
  ['balance'],
  privateService('RudazaBalance', 'TLP', [], (data) => balance(data ?? {}).errorDescriptionField),
)
