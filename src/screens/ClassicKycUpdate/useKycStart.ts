import { navigate } from '../../navigation/navigationRef'
import { unknown, type Answer } from '../../services/core/answer'
import { inquireWalletInfo, type RequiredFieldsKYC } from '../../services/kycInquiry'
import { wayOf } from '../../shared/draftPages'
import { beginDraft } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import { fillUpdateKYC } from '../../store/classicForms'
import { holderNow } from '../../store/store'
import { fetchLists, initialUpdate } from './known'
import { clearRequiredFields, classicUpdate } from './pages'

/** An update sends the whole record, so it can't start from an empty one. */
const withRecord = (answer: Answer<RequiredFieldsKYC>) =>
  answer.outcome === 'done' && !answer.data.FieldDate.length ? unknown : answer

/** Loads what the server requires, and opens the first page that asks for it. */
export function useKycStart() {
  const { isBusy, run } = useStep()
  const start = () =>
    run(async ({ ask }) => {
      const { walletId, walletStatus } = holderNow()
      const hasAnswered = String(walletStatus?.id) === '4'
      const InquiryType = hasAnswered ? '2=>PreviousAnswers' : '1=>NormalInquiry'
      const inquiry = await ask(inquireWalletInfo({ InquiryType }).then(withRecord))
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
