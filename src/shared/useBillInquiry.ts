import { t } from '../i18n'
import type { FavoriteRecord } from '../services/favouriteRecord'
import { findInquiry, type BillInquiryParams } from './billers'
import { useStep } from './useStep'

/** Opens the inquiry of a saved bill, or shows a message if the biller no longer offers it. */
export function useBillInquiry(open: (params: BillInquiryParams) => void) {
  const { run } = useStep()
  return (bill: FavoriteRecord) =>
    run(async ({ ask }) => {
      const params = await ask(findInquiry(bill), { title: t('Bills.InquiryError') })
      return () => open(params)
    })
}
