import { expect, test } from 'vitest'
import { countryDialCodes } from './countryDialCodes'
import { alpha2Of, flagOf } from './flags'

test('every country has its own flag', () => {
  const flags = countryDialCodes.map(({ code }) => flagOf(alpha2Of(code)))
  expect(flags).toEqual(countryDialCodes.map(({ flag }) => flag))
})
