import { expect, test } from 'vitest'
import { isValid, isValidPinCode, validateErrorForm } from './forms'
import * as rules from './inputRules'
import { email, inArabic, inLatin } from './rules'

test.each([
  [
    'strongPasswordRegEx',
    ['Abcdef1!', 'Aa1?aaaa'],
    ['Abcdef1-', 'Abcde1!', 'abcdef1!', 'Abcdefg!'],
  ],
  [
    'emailRegEx',
    ['a@b.com', 'first.last@mail.example.org', '"two words"@b.net'],
    ['', 'a@b.jo', 'a@b.COM', 'a..b@c.com', 'a b@c.com', '@b.com', 'a@.com', 'a@b.com '],
  ],
  [
    'nationalityNumberRegEx',
    ['9901012345', '9922054321', '2001234567'],
    ['9903012345', '9911112345', '200123456', '20012345678', 'x2001234567'],
  ],
  [
    'IBANValidation',
    ['JO94CBJO0010000000000131000302'],
    [
      'jo94cbjo0010000000000131000302',
      'JO94CBJO001000000000013100030',
      'JO94 CBJO 0010 0000 0000 0131 0003 02',
    ],
  ],
  ['aliasRegex', ['abc', 'a12', 'ABCDE12345'], ['123', 'ab', 'ABCDE123456', 'ab_c', 'abcد']],
  ['checkIfNumber', ['0', '12'], ['', '1a', '١']],
] as const)('%s', (rule, accepted, refused) => {
  expect(accepted.filter((text) => !rules[rule](text))).toEqual([])
  expect(refused.filter((text) => rules[rule](text))).toEqual([])
})

test.each([
  ['specialCharsReplaceRegEx', 'Ab13 Ab13'],
  ['englishReplaceRegEx', 'Ab Ab'],
  ['arabicReplaceRegEx', 'علي علي'],
  ['onlyCharacterReg', 'عليAb عليAb'],
  ['jobTitleSpecialCharsReplaceRegEx', 'عليAb13 عليAb13'],
  ['specialCharacterReg', 'عليAb1٣ عليAb1٣'],
  ['emailReplaceRegEx', 'Ab13_-@. Ab13_-@.'],
  ['numberReplaceRegEx', '1313'],
  ['doubleReplaceRegEx', '13.13.'],
  ['codeReplaceRegEx', 'Ab13Ab13'],
  ['withoutBlanks', 'عليَAb13_-@.عليَAb13_-@.'],
] as const)('%s', (filter, kept) => {
  const text = 'عليَAb1٣_-@.'
  expect(rules[filter](`${text} ${text}`)).toBe(kept)
})

test.each([
  // typed, name in Latin letters, its error, Arabic name, its error
  ['علی گل کریمی', 'علی گل کریمی', 'Please use English letters', 'علي گل كريمي', 'In Arabic'],
  ['مُحَمَّد\u200f علی', 'مُحَمَّد علی', 'Please use English letters', 'محمد علي', false],
  ['O’Neil\u00a0Al-Ali', 'ONeil AlAli', false, 'ONeil AlAli', 'In Arabic'],
] as const)('the name "%s" loses no letter', (typed, latin, latinError, arabic, arabicError) => {
  expect([rules.keepLetters(typed), inLatin(typed, {})]).toEqual([latin, latinError])
  expect([rules.keepArabicLetters(typed), inArabic('In Arabic')(arabic, {})]).toEqual([
    arabic,
    arabicError,
  ])
})

test.each([
  ['a_b-c.d@e.com', false],
  [' a@b.com ', false],
  ['', 'wrong'],
  ['a b@c.com', 'wrong'],
  ['leila+shop@mail.com', 'Only letters, digits and @ . _ - can be used'],
])('the address "%s" is refused with %j, and never changed', (text, error) => {
  expect(email('wrong')(text, {})).toBe(error)
})

test('a masked balance keeps its decimal point', () => {
  expect(rules.numbersToStarsReplaceRegEx('120.500')).toBe('***.***')
})

test.each([
  // PIN, the rule of all screens, the rule of the classic registration
  ['1111', false, true],
  ['0123', false, false],
  ['6789', false, false],
  ['1212', true, true],
  ['4321', true, true],
  ['8901', true, true],
  ['', false, false],
])('PIN %s', (pin, valid, validInClassic) => {
  expect([isValid([...pin]), isValidPinCode(pin)]).toEqual([valid, validInClassic])
})

test('the last error of a form is shown', () => {
  expect(validateErrorForm({ a: 'first', b: '', c: 'third', d: undefined })).toBe('third')
  expect(validateErrorForm({ a: '', b: undefined })).toBe('')
})
