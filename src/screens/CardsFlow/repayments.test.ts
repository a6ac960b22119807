import { expect, test } from 'vitest'
import { unknownFigures } from '../../services/heldCreditCards'
import { repaymentsOf } from './repayments'

test.each([
  [1_000_000, 999_700, ['0.3', '12.500', '']],
  [100_000_000, 250_550, ['99749.45', '12.500', '']],
  [1_000_000, 1_200_000, ['0', '12.500', '']],
  [NaN, 5_000, ['', '12.500', '']],
])(
  'a limit of %s with %s available suggests the repayments %j',
  (creditLimit, availableBalance, amounts) => {
    const figures = { creditLimit, availableBalance, outstandingBalance: '12.500' }
    const found = repaymentsOf({ ...unknownFigures, ...figures })
    expect(found.map(({ amount }) => amount)).toEqual(amounts)
  },
)
