import { links } from '../../platform/links'
import { settings } from '../../settings'

/** The customer care's numbers, for callers on the operator's own network and for all others. */
export const careNumbers = {
  member: settings.CustomerCareShortNumber,
  other: settings.CustomerCareNumber,
}

export const call = (number: string) => void links.dial(number).catch(() => {})
