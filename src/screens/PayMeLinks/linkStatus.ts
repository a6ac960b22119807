import { t, type TextKey } from '../../i18n'

const texts: Record<string, TextKey> = {
  1: 'RuzOvEriv.Paid',
  2: 'RuzOvEriv.Declined',
  3: 'RuzOvEriv.Expired',
  4: 'RuzOvEriv.Incomplete',
  5: 'RuzOvEriv.Incomplete',
}

/** What became of a link. */
export const linkStatus = (code: string) => t(texts[code] ?? 'RuzOvEriv.Pending')
