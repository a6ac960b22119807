import { expect, test } from 'vitest'
import { contains } from './search'

test.each([
  ['كهرباء إربد', 'كهربا اربد'],
  ['كهرباء إربد', 'كَهْرُباء'],
  ['نقابة المهندسين', 'نقابه'],
  ['مستشفى شفاء', 'مستشفي'],
  ['بطاقة ٢٠٢٦', '2026'],
  ['Café Amman', 'CAFE '],
])('"%s" is found by "%s"', (text, search) => expect(contains([null, text], search)).toBe(true))

test('a text without the term is not found', () =>
  expect(contains(['كهرباء عمان'], 'مياه')).toBe(false))
