import { useEffect, useRef, useState } from 'react'
import { t } from '../../i18n'
import { dataOf, type Answer } from '../../services/core/answer'
import { FetchWalletInfo_New, type RequiredFieldsKYC } from '../../services/kycInquiry'
import { getWalletIsUnderReview } from '../../services/walletStatus'
import { useStep } from '../../shared/useStep'
import { fetchRemittanceRecipient } from '../../store/remittanceSlices'
import { useAppDispatch } from '../../store/store'

/** Blocks remittances for holders whose KYC record is out of date or under review. */
export function useGate() {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  const [isUpdateAsked, setUpdateAsked] = useState(false)
  // Prefetched when the page opens, so that `pass` rarely has to wait.
  const record = useRef<Promise<Answer<RequiredFieldsKYC>>>(undefined)
  useEffect(() => {
    record.current = FetchWalletInfo_New({ InquiryType: '1=>NormalInquiry' })
  }, [])

  const pass = (follow: () => void) => {
    void run(async ({ wait, tell }) => {
      // Only what was read stops the holder: a lost answer says nothing about the record.
      const recipients = dataOf(await wait(dispatch(fetchRemittanceRecipient.once())))
      if (recipients?.needsUpdate) return () => setUpdateAsked(true)
      const id = dataOf(await wait(record.current!))?.ContractStatus ?? ''
      if (!getWalletIsUnderReview({ id })) return follow
      tell({ icon: 'waiting', title: t('UpdateKYCNew.ServiceUnavailable') })
    })
  }
  return { pass, isUpdateAsked, closeUpdate: () => setUpdateAsked(false) }
}
