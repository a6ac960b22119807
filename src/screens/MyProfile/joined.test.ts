import { beforeAll, expect, test } from 'vitest'
import { loadAllTexts } from '../../i18n'
import { joinedAgo } from './joined'

beforeAll(loadAllTexts)

const now = new Date(2024, 11, 26)

test.each([
  ['25/12/2022 10:00:00', '2 Years ago'],
  ['12/25/2022 10:00:00 AM', '2 Years ago'],
  // 5 March, not 3 May.
  ['3/5/2024 9:00:00 AM', '10 Months ago'],
  ['soon', ''],
  ['', ''],
])('a wallet of %j was opened %j', (date, ago) => expect(joinedAgo(date, now)).toBe(ago))
