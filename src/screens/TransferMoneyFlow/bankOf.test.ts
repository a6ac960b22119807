import { expect, test } from 'vitest'
import { bankOf } from './bankOf'

const banks = [
  { Value: 'HBHOJOA0', Txt: 'بنك الإسكان' },
  { Value: '17', Txt: 'Arab Bank' },
]

test.each([
  ['JO94HBHO0010000000000131000302', 'HBHOJOA0'],
  ['JO94ARAB0010000000000131000302', '17'],
  // A bank code elsewhere in the IBAN doesn't count, nor does a bank that is not in the list.
  ['JO94ARAB0010000000000HBHO00302', '17'],
  ['JO94CAAB0010000000000ARAB00302', undefined],
  ['JO94XXXX0010000000000131000302', undefined],
])('the account %s belongs to the bank %s', (iban, id) =>
  expect(bankOf(iban, banks)?.Value).toBe(id),
)
