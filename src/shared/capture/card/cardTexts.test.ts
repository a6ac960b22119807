import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  ClassicGetBackProcessedText,
  ClassicGetFrontProcessedText,
  GetBackProcessedText,
  GetFrontProcessedText,
  GetGazaFrontProcessedText,
} from './cardTexts'

beforeEach(() => void vi.useFakeTimers({ now: new Date('2025-06-01') }))
afterEach(() => void vi.useRealTimers())

const zone = (birth = '850412') => `IDJORABC12345<09851012345<<<<<
${birth}1M3001019JOR<<<<<<<<<<<4
HADDAD<<LEILA<SAMI<<<<<<<<<<<<`
const expiry = '01/01/2030 Expiry Date'

test.each([
  ['Name Leila Haddad\n9851012345', [' Leila Haddad', '9851012345']],
  ['Nam Leila\nID 0851 012.345 No', [' Leila', '0851012345']],
  ['Name One\nName Two\n9851012345', [' Two', '9851012345']],
  ['Leila\n9851012345', undefined],
  ['Name Leila\nName\n9851012345', undefined],
  ['Name Leila\n98510123456', undefined],
])('the front %j reads %j', (text, expected) => {
  const read = GetFrontProcessedText(text)
  expect(read && [read.name, read.nationalId]).toEqual(expected)
})

test.each([
  ['123456\n1985/04/12 Gaza', { idNo: '123456', birthDate: '1985/04/12' }],
  ['123456\n1985/04/12 Gaza\n654321', { idNo: '654321', birthDate: '1985/04/12' }],
  ['123456\n2011/04/12 Gaza', undefined],
  ['123456\n1985/04/12\nGaza', undefined],
])('the front %j from Gaza reads %j', (text, expected) =>
  expect(GetGazaFrontProcessedText(text)).toEqual(expected),
)

test.each([
  [`${expiry}\nx ${zone()}`, '12/04/1985'],
  [`${zone('250412')}\n${expiry}`, '12/04/2025'],
  [`${zone('450412')}\n${expiry}`, '12/04/1945'],
  [`${zone('850231')}\n${expiry}`, '31/02/1985'],
  [`${zone('851301')}\n${expiry}`, undefined],
  [`${zone().replace('98510', '985IO')}\n${expiry}`, undefined],
  [`Expiry Date\n${zone()}`, undefined],
  [zone().split('\n')[0]!, undefined],
])('the back %j has the birth date %s', (text, birthOfDate) => {
  const read = GetBackProcessedText(text)
  expect(read?.birthOfDate).toBe(birthOfDate)
  if (read) expect([read.CardIdNumber, read.NationalNumber]).toEqual(['ABC12345', '9851012345'])
  // The classic parser reads the same zone.
  expect(ClassicGetBackProcessedText(text)?.birthOfDate).toBe(birthOfDate)
})

test('the classic back also tells the expiry, and may have a single name', () =>
  expect(
    ClassicGetBackProcessedText(`${zone().replace(/HADDAD.*/, 'SUHARTO')}\n${expiry}`),
  ).toMatchObject({
    ExpiryDate: '01/01/2030',
    name: '01/01/2030  Date',
  }))

test.each([
  ['Name: Leila\n 9851012345 \n12/04/1985:x', ['Name: Leila', '9851012345', '12/04/1985']],
  ['Name: Leila\n9851012345', ['Name: Leila', '9851012345', '']],
  ['NAME: Leila\n9851012345', undefined],
  ['Name: Leila\n0851012345', undefined],
])('the classic front %j reads %j', (text, expected) => {
  const read = ClassicGetFrontProcessedText(text)
  expect(read && [read.name, read.nationalId, read.birthOfDate]).toEqual(expected)
})
