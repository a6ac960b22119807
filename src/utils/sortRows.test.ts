import { expect, test } from 'vitest'
import { jordanFirst, sortRows } from './sortRows'

const row = (Value: string, Txt?: string) => ({ Value, Txt: Txt as string })

test('Jordan comes first, the rest in plain character order', () => {
  const countries = [
    row('SYR', 'Syria'),
    row('XXX'),
    row('jor', 'jordan'),
    row('JOR', 'Jordan'),
    row('EGY', 'Egypt'),
    row('EG2', 'Egypt'),
  ]
  const codes = (rows: { Value: string }[]) => rows.map(({ Value }) => Value).join()
  expect(codes(jordanFirst(countries, 'Txt'))).toBe('JOR,EGY,EG2,SYR,jor,XXX')
  expect(codes(sortRows(countries, 'Txt'))).toBe('EGY,EG2,JOR,SYR,jor,XXX')
})
