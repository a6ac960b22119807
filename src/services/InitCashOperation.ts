/** The codes of cash operations, and of the places where they are done. */
export const InitCashOperation = {
  Source: { ATM: '100', Agent: '101' },
  Operation: { CashIn: '200', CashOut: '201' },
} as const
