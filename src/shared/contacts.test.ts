import { expect, test } from 'vitest'
import { getNameInitials, toContactList } from './contacts'

test('contacts stand in the order of their letters, each number once', () => {
  const entries = ['adam 1', 'Tamer 1', 'Lina 2', 'سارة 3'].map((entry) => {
    const [name, number] = entry.split(' ') as [string, string]
    return { name, number }
  })
  expect(toContactList(entries).map(({ name }) => name)).toEqual(['Lina', 'Tamer', 'سارة'])
})

test.each([
  ['John Paul Smith', 'JS'],
  ['john', 'J'],
  ["O'Neil", 'ON'],
  ['Ali 2', 'A'],
  ['Sara (Work)', 'S)'],
  ['سارة العلي', ''],
])('the initials of %s are "%s"', (name, initials) => expect(getNameInitials(name)).toBe(initials))
