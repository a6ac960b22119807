import { expect, test } from 'vitest'
import { number, optionalText, record, rows } from './read'

const people = rows(record({ name: optionalText, note: optionalText }))
const lina = { name: 'Lina', note: '' }

test.each([
  ['a grouped number', number('1,250.5'), 1250.5],
  ['rows without any known member', people([{ name: 'Lina' }, {}, { nom: 'Sami' }]), [lina]],
])('%s', (_, read, expected) => expect(read).toEqual(expected))
