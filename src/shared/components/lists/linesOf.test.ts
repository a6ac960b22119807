import { expect, test } from 'vitest'
import { linesOf } from './linesOf'

test('rows with the same heading stand below one heading', () => {
  const lines = linesOf(['Monday 1', 'Tuesday 2', 'Monday 3'], (row) => row.split(' ')[0]!)
  expect(lines.map((line) => ('row' in line ? line.row : line.heading))).toEqual([
    'Monday',
    'Monday 1',
    'Monday 3',
    'Tuesday',
    'Tuesday 2',
  ])
})
