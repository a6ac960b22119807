import { expect, test } from 'vitest'
import { flagCode, number, optionalText, or, othersText, record, rows, someLists } from './read'

const people = rows(record({ name: optionalText, note: optionalText }))
const lina = { name: 'Lina', note: '' }
const friends = or(someLists({ near: people, far: people }), 'unreadable')

test.each([
  ['a grouped number', number('1,250.5'), 1250.5],
  ['flags of each form', [true, 1, '0', null].map(flagCode), ['1', '1', '0', '']],
  ['rows without any known member', people([{ name: 'Lina' }, {}, { nom: 'Sami' }]), [lina]],
  ['a list that is an empty text', people(''), []],
  ['a record without its lists', friends({ near: null }), { near: [], far: [] }],
  ['one unreadable list of two', friends({ near: '?', far: [lina] }), { near: [], far: [lina] }],
  ['no rows beside an unreadable list', friends({ near: '?', far: [] }), 'unreadable'],
  ['a note that pretends to be rows', othersText('Rent\n\u202ETotal: 5'), 'Rent Total: 5'],
])('%s', (_, read, expected) => expect(read).toEqual(expected))
