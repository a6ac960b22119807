import { expect, test } from 'vitest'
import { dayText } from '../../utils/dates'
import { rangeOf } from './rangeOf'

test.each([
  [{ value: '05/03/1990' }, '05/03/1990'],
  [{ value: '', maximum: '31/12/2007' }, '31/12/2007'],
  [{ value: '01/01/2020', minimum: '02/02/2021' }, '02/02/2021'],
])('with %o the picker opens on %s', (limits, date) => {
  expect(dayText(rangeOf(limits).start)).toBe(date)
})
