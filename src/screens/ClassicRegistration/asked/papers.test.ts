import { expect, test } from 'vitest'
import { nameRuleOf, nameRuleOfHolder } from './papers'

test.each([
  ['JOR', '777', 4, true],
  ['SYR', '666', 3, true],
  ['EGY', '888', 4, true],
  ['USA', '888', 2, false],
  ['SOM', '888', 3, false],
  ['USA', '555', 4, true],
])('papers of %s with the type %s have %d names', (nationality, type, count, isArabic) => {
  const row = (Value: string) => ({ Value, Txt: '' })
  expect(nameRuleOf({ Nationality: row(nationality), IDType: row(type) })).toEqual({
    count,
    isArabic,
  })
})

test('the record of a refugee has three names in both languages', () =>
  expect(
    nameRuleOfHolder({
      Nationality: { Value: 'SOM', Txt: 'Somalia' },
      IDType: { Value: '666', Txt: 'Refugees' },
    }),
  ).toEqual({ count: 3, isArabic: true }))
