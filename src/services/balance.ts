import { shows } from './core/changes'
import { privateService } from './core/defineService'
import { number, record, text, type Read } from './core/read'

/** An amount in dinars, as the server writes it. */
export const amountText: Read<string> = (value) => {
  number(value)
  return text(value)
}

const balance = record({ errorDescriptionField: amountText })

export const getBalance = shows(
  ['balance'],
  privateService('RudazaBalance', 'TLP', [], (data) => balance(data).errorDescriptionField),
)
