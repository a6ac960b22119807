import { t, type TextKey } from '../../i18n'

const texts: Record<string, TextKey> = {
  1: 'RuzOvEriv.Paid',
  2: 'RuzOvEriv.Declined',
  3: 'RuzOvEriv.Expired',
  4: 'RuzOvEriv.Incomplete',
  5: 'RuzOvEriv.Incomplete',
}

/** The text for a link's status code. */
export const linkStatus = (code: string) => t(texts[code] ?? 'RuzOvEriv.Pending')
