import { links } from '../../platform/links'
import { settings } from '../../settings'

/** Numbers of the customer care: `member` works on the operator's own network only. */
export const careNumbers = {
  member: settings.CustomerCareShortNumber,
  // With the country code, so that it can be called from abroad.
  other: settings.CustomerCareNumber.replace(/^0(?!0)/, '+962'),
}

export const call = (number: string) => void links.dial(number).catch(() => {})
