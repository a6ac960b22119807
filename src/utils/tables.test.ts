import { expect, test } from 'vitest'
import { countryDialCodes } from './countryDialCodes'
import { flagList } from './flagList'

test.each([
  ['JO', '🇯🇴'],
  ['K1', '🇽🇰'],
  ['XU', '🇲🇵'],
  ['WALES', '🏴󠁧󠁢󠁷󠁬󠁳󠁿'],
  ['XK', undefined],
])('the flag of %s is %s', (code, emoji) => {
  expect(flagList.find((row) => row.code === code)?.emoji).toBe(emoji)
})

test('no code stands twice, and no country is lost', () => {
  expect([flagList.length, new Set(flagList.map((row) => row.code)).size]).toEqual([270, 270])
  expect(countryDialCodes).toHaveLength(227)
  expect(countryDialCodes.find((row) => row.name === 'Palestinian')?.id).toBe('233')
})
