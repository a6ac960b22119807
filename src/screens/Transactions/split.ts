import type { TextKey } from '../../i18n'
import type { Fils } from '../../utils/amounts'

/** What one wallet is to pay of an invoice. */
export type Share = { number: string; fils: Fils }

const sumOf = (shares: Share[]) => shares.reduce((sum, { fils }) => sum + fils, 0)

/**
 * Everybody's part. Those that were typed stand last and stay as they are; the others share the rest
 * evenly, and the first of them pay the odd fils.
 */
export function sharesOf(total: Fils, numbers: string[], typed: Share[]): Share[] {
  const others = numbers.filter((number) => typed.every((share) => share.number !== number))
  const rest = total - sumOf(typed)
  const least = Math.floor(rest / others.length)
  const odd = rest - least * others.length
  return [
    ...others.map((number, index) => ({ number, fils: least + (index < odd ? 1 : 0) })),
    ...typed,
  ]
}

/** Why an invoice can't be split in this way, or nothing. */
export function objectionTo(total: Fils, shares: Share[]): TextKey | undefined {
  if (shares.some(({ fils }) => fils <= 0)) return 'TransactionHistory.SplitBetweenAll'
  if (shares.length < 2) return 'TransactionHistory.error'
  if (shares.length > 20) return 'TransactionHistory.SplitMaximum'
  return sumOf(shares) === total ? undefined : 'TransactionHistory.SplitAboveTotal'
}
