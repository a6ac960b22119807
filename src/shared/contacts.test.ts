import { expect, test } from 'vitest'
import { getNameInitials, toContactList, walletNumberOf } from './contacts'

test('contacts stand in the order of their letters, each number once', () => {
  const entries = ['adam 1', 'Tamer 1', 'Lina 2', 'سارة 3'].map((entry) => {
    const [name, number] = entry.split(' ') as [string, string]
    return { name, number }
  })
  expect(toContactList(entries).map(({ name }) => name)).toEqual(['Lina', 'Tamer', 'سارة'])
})

test.each([
  ['962791234567', '0791234567'],
  ['00962791234567', '0791234567'],
  ['791234567', '0791234567'],
  // Written "+962 (0)79 …"
  ['9620791234567', '0791234567'],
  // What only ends like a wallet's number stays what it is.
  ['12079123456', '12079123456'],
  ['79123456789', '79123456789'],
  ['96265551234', '96265551234'],
])("the wallet of the contact's number %s is %s", (number, wallet) =>
  expect(walletNumberOf(number)).toBe(wallet),
)

test.each([
  ['John Paul Smith', 'JS'],
  ['john', 'J'],
  ["O'Neil", 'ON'],
  ['Ali 2', 'A'],
  ['Sara (Work)', 'S)'],
  ['سارة العلي', ''],
])('the initials of %s are "%s"', (name, initials) => expect(getNameInitials(name)).toBe(initials))
