import { expect, test } from 'vitest'
import { steadyText } from './steadyText'

const card = `05/03/2032 Expiry Date
IDJORRWD41207<29962041235<<<<<
9604124F3203053JOR<<<<<<<<<<<9
ODEH<<RANA<SAMI<KHALIL<<<<<<<<`

const see = (...frames: string[]) => frames.map(steadyText()).at(-1)

test.each<[string, ...[string, string][]]>([
  ['letters for digits', ['9604124F', '96O4I24F'], ['29962041235', 'Z996Z041Z35']],
  ['digits for letters', ['IDJOR', '1DJ0R'], ['3JOR', '3J0R'], ['ODEH', '0DEH']],
  ['a wrong letter in the card number', ['RWD41207', 'RWD4I2O7']],
  ['a wrong digit by its check digit', ['9604124F', '9664124F']],
  ['fillers that were left out', ['1235<<<<<', '1235<<<'], ['JOR<<<<<<<<<<<9', 'JOR<<<<<<<<<9']],
  ['a digit seen twice', ['<9\n', '<g9\n']],
  ['blanks, and fillers seen as one sign', ['ODEH<<RANA', 'ODEH « RANA']],
])('corrects %s', (_, ...changes) => {
  const misread = changes.reduce((text, [right, wrong]) => text.replace(right, wrong), card)
  expect(misread).not.toBe(card)
  expect(see(misread, misread)).toBe(card)
})

test('drops lines that only one frame contains', () => {
  expect(see(card)).toBe('')
  expect(see('Name Rana\n9962041235', 'Name Rana\n9962641235')).toBe('Name Rana')
})

test('drops a zone with wrong check digits, unless eight frames agree on it', () => {
  const misread = card.replace('29962041235', '29962641235')
  expect(see(misread, misread)).toBe('05/03/2032 Expiry Date')
  expect(see(...Array(8).fill(misread))).toBe(misread)
})
