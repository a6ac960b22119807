import { useContext } from 'react'
import { t } from '../i18n'
import type { FavoriteRecord } from '../services/favouriteRecord'
import { store, useAppDispatch } from '../store/store'
import { billInquiryData, loadBillers, type BillInquiryParams } from './billers'
import { MessageContext } from './components/popups/MessageProvider'
import { useStep } from './useStep'

/** Opens the inquiry of a saved bill, or shows a message if the biller no longer offers it. */
export function useBillInquiry(open: (params: BillInquiryParams) => void) {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  const { say } = useContext(MessageContext)
  return (bill: FavoriteRecord) =>
    run(async ({ ask }) => {
      await Promise.all(loadBillers(dispatch).map((answer) => ask<unknown>(answer)))
      const params = billInquiryData(store.getState(), bill)
      return () => {
        if (params) open(params)
        else say({ icon: 'error', title: t('Bills.InquiryError'), text: t('Bills.NotOffered') })
      }
    })
}
