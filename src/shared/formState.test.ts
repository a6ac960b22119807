import { expect, test, vi } from 'vitest'
import { inLatin, required, when } from '../utils/rules'
import { changeField, errorOf, findWrong, type FieldRecords } from './formState'

vi.mock('../i18n', () => ({ t: (key: string) => key }))

const values = { isWorking: false, work: { company: '', city: '' }, city: { en: 'Amman', ar: '' } }

test('a field can change, hide and validate other fields', () => {
  const fields: FieldRecords<typeof values> = {
    isWorking: { also: () => ({ 'city.en': '', 'city.ar': '' }) },
    'work.company': {
      isVisible: ({ isWorking }) => isWorking,
      filter: (text) => text.trim(),
      rules: [required('Which company?')],
    },
    'work.city': { rules: [when((all: typeof values) => !!all.work.company, required('Where?'))] },
  }
  const start = { values, marks: {} }
  expect(findWrong(fields, values)).toBeUndefined()

  const working = changeField(fields, start, 'isWorking', true)
  expect(working.values.city).toEqual({ en: '', ar: '' })
  expect(findWrong(fields, working.values)).toBe('work.company')
  // Untouched fields show no error.
  expect(errorOf(fields, working, 'work.company')).toBe('')

  const named = changeField(fields, working, 'work.company', ' Voza ')
  expect(named.values.work).toEqual({ company: 'Voza', city: '' })
  expect(findWrong(fields, named.values)).toBe('work.city')
})

test.each([
  ['12345', '1234', ''],
  ['12934', '1234', ''],
  ['56789', '56789', 'General.Errors.TooLong'],
  ['123', '123', ''],
])('a full field of 1234 that is changed to %s has %s', (typed, shown, error) => {
  const fields = { code: { maxLength: 4 } }
  const form = changeField(fields, { values: { code: '1234' }, marks: {} }, 'code', typed)
  expect([form.values.code, errorOf(fields, form, 'code')]).toEqual([shown, error])
})

test('a stored name stays as it is, while a changed one is judged', () => {
  const fields = { name: { maxLength: 5, rules: [required('Who?'), inLatin] } }
  const given = { name: 'Zoë Müller' }
  const errorAfter = (typed: string) =>
    errorOf(fields, changeField(fields, { values: given, given, marks: {} }, 'name', typed), 'name')
  expect(findWrong(fields, given, given)).toBeUndefined()
  expect(['Zoë', 'Zoe Muller', '', 'Zoe', given.name].map(errorAfter)).toEqual([
    'General.Errors.InEnglishLetters',
    'General.Errors.TooLong',
    'Who?',
    '',
    '',
  ])
})
