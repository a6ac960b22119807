import { both } from './texts'
import { refuse } from './define'

/** An amount in dinars in the format of the services: 12500 fils are "12.500". */
export const dinars = (fils: number) => (fils / 1000).toFixed(3)

/** Converts an amount in dinars to fils. Refuses everything but positive amounts of whole fils. */
export function toFils(amount: string | number | undefined) {
  const exact = /^\d+(\.\d+)?$/.test(String(amount)) ? Number(amount) * 1000 : NaN
  const fils = Math.round(exact)
  // Tolerates rounding errors of floating-point sums, but no fractions of a fils.
  if (!(fils > 0 && Math.abs(exact - fils) < 1e-6))
    refuse(both('Please enter a valid amount.', 'يرجى إدخال مبلغ صحيح.'))
  return fils
}
