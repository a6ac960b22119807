import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { MixpanelLog } from '../../../services/analytics'
import { dataOf } from '../../../services/core/answer'
import {
  VQ_CC_GetRequestStatus,
  VQ_CC_SubmitCCRequestV1,
  type CreditCardRequestStatus,
} from '../../../services/creditCardServices'
import { maybeDone, noAnswer } from '../../../shared/messages'
import { useDraft } from '../../../shared/useDraft'
import { useStep } from '../../../shared/useStep'
import { fillCreditCardApplication, type CreditCardApplicationForm } from '../../../store/flowForms'
import { holderNow } from '../../../store/store'
import type { ApplicationRoutes } from '../routes'
import { requestOf } from './request'

const isReceived = (status?: CreditCardRequestStatus) => status?.Status === 'Under Review'

/** Sends the application, once. When the answer is lost, the server is asked whether it has it. */
export function useSubmission(navigation: Navigation<ApplicationRoutes>) {
  const { run } = useStep()
  const { change } = useDraft(fillCreditCardApplication)
  const goHome = () => navigation.navigate('HomeScreen')

  return (answers: CreditCardApplicationForm) =>
    run(async ({ wait, tell }) => {
      const succeed = (text: string, status?: CreditCardRequestStatus) =>
        tell({
          icon: 'success',
          title: t('UpdateKYCNew.Success'),
          text,
          onPress: () => {
            if (!status?.Status) return goHome()
            // Nothing leads back to an application that was sent.
            const params = { creditCardRequestStatus: status }
            navigation.reset({ index: 0, routes: [{ name: 'CreditCardStatus', params }] })
          },
        })
      const askStatus = async () => dataOf(await wait(VQ_CC_GetRequestStatus()))
      const received = () => t('CreditCardRequest.YourCreditCardRequest')

      if (answers.isMaybeSent) {
        const earlier = await askStatus()
        if (!earlier) return tell(noAnswer())
        if (isReceived(earlier)) return succeed(received(), earlier)
      }
      const request = await requestOf(answers)
      change({ isMaybeSent: true })
      const answer = await wait(VQ_CC_SubmitCCRequestV1(request))
      if (answer.outcome === 'refused') {
        change({ isMaybeSent: false })
        return tell({
          icon: 'error',
          title: t('cards.Failed'),
          text: answer.message,
          onPress: goHome,
        })
      }
      const status = await askStatus()
      if (answer.outcome === 'unknown' && !isReceived(status)) return tell(maybeDone())
      MixpanelLog('SubmitCreditCardRequest', {
        WalletNumber: holderNow().walletId || 'Cant get wallet id',
      })
      succeed(answer.outcome === 'done' ? answer.message : received(), status)
    })
}
