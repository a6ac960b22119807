import { expect, test } from 'vitest'
import { getFormattedDateRange, getPercentage } from './monthUse'

test.each([
  [-5, 0],
  [34, 0],
  [35, 1],
  [3500, 50],
  [7000, 100],
  [9000, 100],
])('%d dinars fill the gauge to %d percent', (dinars, percent) =>
  expect(getPercentage(dinars * 1000)).toBe(percent),
)

test.each([
  [new Date(2025, 5, 30), 'Jun 1, 2025 - Jun 30, 2025'],
  [new Date(2024, 1, 29), 'Feb 1, 2024 - Feb 29, 2024'],
  [new Date(2025, 11, 31), 'Dec 1, 2025 - Dec 31, 2025'],
])('the month of %s', (today, range) => expect(getFormattedDateRange(today)).toBe(range))
