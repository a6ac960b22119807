import { links } from '../../platform/links'
import { settings } from '../../settings'

/** The customer care's numbers, for callers on the operator's own network and for all others. */
export const careNumbers = {
  member: settings.CustomerCareShortNumber,
  // As it can be called from abroad too.
  other: settings.CustomerCareNumber.replace(/^0(?!0)/, '+962'),
}

export const call = (number: string) => void links.dial(number).catch(() => {})
