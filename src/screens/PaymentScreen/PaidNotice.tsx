import { useEffect, useState } from 'react'
import { t } from '../../i18n'
import type { CarriedPayment } from '../../payments/carryOut'
import { sentPayments } from '../../payments/sentPayments'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { AppColors } from '../../shared/colors'
import { formatDateTime, inJordan } from '../../utils/dates'

/** Says when a bill was already paid: its biller may go on asking for the same amount for a while. */
export function PaidNotice({ carried }: { carried: CarriedPayment }) {
  const [paidAt, setPaidAt] = useState<number>()
  useEffect(() => void sentPayments.paidAt(carried.matches).then(setPaidAt), [carried])
  if (!paidAt) return null
  return (
    <AnnouncedText bold size="label" color={AppColors.errorRed}>
      {t('PaymentFlow.PaidAt', { time: formatDateTime(inJordan(paidAt).toDate()) })}
    </AnnouncedText>
  )
}
