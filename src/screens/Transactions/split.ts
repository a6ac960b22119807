import type { TextKey } from '../../i18n'
import type { Fils } from '../../utils/amounts'

/** The part of an invoice that one wallet pays. */
export type Share = { number: string; fils: Fils }

const sumOf = (shares: Share[]) => shares.reduce((sum, { fils }) => sum + fils, 0)

/**
 * The share of each number. Typed shares stay unchanged and come last. The others divide the rest
 * equally, and the first of them pay the fils that can't be divided.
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

/** The error of invalid shares, if any. */
export function splitError(total: Fils, shares: Share[]): TextKey | undefined {
  if (shares.some(({ fils }) => fils <= 0)) return 'TransactionHistory.SplitBetweenAll'
  if (shares.length < 2) return 'TransactionHistory.error'
  if (shares.length > 20) return 'TransactionHistory.SplitMaximum'
  return sumOf(shares) === total ? undefined : 'TransactionHistory.SplitAboveTotal'
}
