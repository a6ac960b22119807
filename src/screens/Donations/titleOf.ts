import { localized } from '../../i18n'
import type { DonationProvider } from '../../services/donations'

const LONGEST = 25

/** A charity's name where there is no room for a long one. */
export function titleOf({ name }: Pick<DonationProvider, 'name'>) {
  const text = localized(name)
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text
}
