import { expect, test } from 'vitest'
import { repaymentsOf } from './repayments'

test.each([
  [1_000_000, 999_700, ['0.3', '12.5', '']],
  [100_000_000, 250_550, ['99749.45', '12.5', '']],
  [1_000_000, 1_200_000, ['0', '12.5', '']],
  [undefined, 5_000, ['', '12.5', '']],
])(
  'a limit of %s with %s available suggests the repayments %j',
  (creditLimit, availableBalance, amounts) => {
    const figures = {
      creditLimit,
      availableBalance,
      outstandingBalance: 12_500,
      lastPaymentDate: '',
    }
    const found = repaymentsOf({ ...figures, dueAmount: undefined })
    expect(found.map(({ amount }) => amount)).toEqual(amounts)
  },
)
