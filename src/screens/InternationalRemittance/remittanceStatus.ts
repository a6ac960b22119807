import { t } from '../../i18n'
import type { RemittanceHistoryItem } from '../../services/remittances'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'

const statuses = {
  available: { text: () => t('IRFlow.Available'), color: AppColors.outlineBlue },
  paid: { text: () => t('IRFlow.Paid'), color: AppColors.green },
  refund: { text: () => t('IRFlow.Refund'), color: ink.soft },
  canceled: { text: () => t('IRFlow.Canceled'), color: AppColors.errorRed },
}

/** Whether the money has not been collected yet, so that the remittance can still be changed. */
export const isOpen = ({ WUStatus }: RemittanceHistoryItem) =>
  WUStatus.toLowerCase() === 'available'

/** The text and colour of a remittance's status. */
export function statusOf({ WUStatus }: RemittanceHistoryItem) {
  const known = statuses[WUStatus.toLowerCase() as keyof typeof statuses]
  if (known) return { text: known.text(), color: known.color }
  const text = WUStatus.toLowerCase().replace(/(^|\s)\S/g, (letter) => letter.toUpperCase())
  return { text, color: AppColors.green }
}
