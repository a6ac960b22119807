import { both } from './texts'
import { refuse } from './define'

/** Dinars as the services write them: 12500 fils are "12.500". */
export const dinars = (fils: number) => (fils / 1000).toFixed(3)

/** The fils in an amount that a request names; anything but a positive amount is refused. */
export function toFils(amount: string | number | undefined) {
  const exact = /^\d+(\.\d+)?$/.test(String(amount)) ? Number(amount) * 1000 : NaN
  const fils = Math.round(exact)
  // A sum of fractions may be off by a hair; half a fils is a wrong amount.
  if (!(fils > 0 && Math.abs(exact - fils) < 1e-6))
    refuse(both('Please enter a valid amount.', 'يرجى إدخال مبلغ صحيح.'))
  return fils
}
