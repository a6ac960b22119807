import { navigate } from '../../navigation/navigationRef'
import { wayOf } from '../../shared/draftPages'
import { beginDraft } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import { fillUpdateKYC } from '../../store/classicForms'
import { holderNow } from '../../store/store'
import { fetchLists, initialUpdate, inquireRecord } from './known'
import { clearRequiredFields, classicUpdate } from './pages'

/** Loads what the server requires, and opens the first page that asks for it. */
export function useKycStart() {
  const { isBusy, run } = useStep()
  const start = () =>
    run(async ({ ask }) => {
      const { walletId, walletStatus } = holderNow()
      const hasAnswered = String(walletStatus?.id) === '4'
      const InquiryType = hasAnswered ? '2=>PreviousAnswers' : '1=>NormalInquiry'
      const inquiry = await ask(inquireRecord({ InquiryType }))
      const update = clearRequiredFields(
        initialUpdate(inquiry, await fetchLists(ask), walletId ?? ''),
      )
      const { name: screen } = wayOf(classicUpdate, update).way[0]!
      return () => {
        beginDraft(fillUpdateKYC, update)
        navigate('UpdateKYCStackScreen', { screen })
      }
    })
  return { start, isBusy }
}
