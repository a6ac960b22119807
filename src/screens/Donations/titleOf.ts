import { localized } from '../../i18n'
import type { DonationProvider } from '../../services/donations'

const MAX_LENGTH = 25

/** A charity's name, shortened to fit a page's title. */
export function titleOf({ name }: Pick<DonationProvider, 'name'>) {
  const text = localized(name)
  return text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}...` : text
}
