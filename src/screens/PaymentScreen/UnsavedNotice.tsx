import { useEffect, useSyncExternalStore } from 'react'
import { t } from '../../i18n'
import { sentPayments } from '../../payments/sentPayments'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { ink } from '../../shared/theme'

/** Warns before paying if the phone's storage is full: after a restart the client won't know of the payment. */
export function UnsavedNotice() {
  const areSaved = useSyncExternalStore(sentPayments.onChange, sentPayments.areSaved)
  useEffect(() => void sentPayments.trySaving(), [])
  if (areSaved) return null
  return (
    <AnnouncedText size="note" color={ink.strong}>
      {t('PaymentFlow.NotSaved')}
    </AnnouncedText>
  )
}
