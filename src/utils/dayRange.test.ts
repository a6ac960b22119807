import { expect, test } from 'vitest'
import { dayText } from './dates'
import { dayRange } from './dayRange'

test.each([
  ['05/03/1990', '01/10/1920', '01/10/2050', '05/03/1990'],
  ['05/03/1990', '1991-01-31', '01/10/2050', '31/01/1991'],
  ['', '01/10/1920', '31/12/2007', '31/12/2007'],
])('%s between %s and %s begins on %s', (wanted, minimum, maximum, start) => {
  expect(dayText(dayRange(wanted, minimum, maximum).start)).toBe(start)
})
