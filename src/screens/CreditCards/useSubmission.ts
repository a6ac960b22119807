import { t } from '../../i18n'
import { MixpanelLog } from '../../services/analytics'
import { dataOf, type Answer } from '../../services/core/answer'
import {
  VQ_CC_GetRequestStatus,
  type CreditCardRequestStatus,
} from '../../services/creditCardServices'
import { maybeDone, noAnswer } from '../../shared/messages'
import type { Ask } from '../../shared/steps'
import { useDraft } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import type { DraftSlice } from '../../store/slices'
import { holderNow } from '../../store/store'

type Options = {
  /** Analytics event for an application that the server received. */
  event?: string
  receivedTitle: string
  refusedTitle: string
  /** Called when the holder closes the message that the server received the application. */
  onReceived: (status?: CreditCardRequestStatus) => void
  onRefused: () => void
}

const isUnderReview = (status?: CreditCardRequestStatus) => status?.Status === 'Under Review'

/**
 * Sends a credit card application without duplicates. If the response is lost, the status service tells
 * whether the server received it, and a retry asks that service first. `prepare` runs before the request,
 * for example to upload documents.
 */
export function useSubmission<Form extends { isMaybeSent: boolean }>(
  draft: DraftSlice<Form>,
  { event, receivedTitle, refusedTitle, onReceived, onRefused }: Options,
) {
  const { run } = useStep()
  const { now, change } = useDraft(draft)
  const remember = (isMaybeSent: boolean) => change({ isMaybeSent } as Partial<Form>)

  return (prepare: (ask: Ask) => Promise<() => Promise<Answer>>) =>
    run(async ({ ask, wait, tell }) => {
      const tellReceived = (text: string, status?: CreditCardRequestStatus) => {
        const WalletNumber = holderNow().walletId || 'Cant get wallet id'
        if (event) MixpanelLog(event, { WalletNumber })
        tell({
          icon: 'success',
          title: receivedTitle,
          text,
          onPress: () => onReceived(status?.Status ? status : undefined),
        })
      }
      const askStatus = async () => dataOf(await wait(VQ_CC_GetRequestStatus()))
      const underReview = () => t('CreditCardRequest.YourCreditCardRequest')

      if (now().isMaybeSent) {
        const status = await askStatus()
        if (!status) return tell(noAnswer())
        if (isUnderReview(status)) return tellReceived(underReview(), status)
      }
      const send = await prepare(ask)
      remember(true)
      const answer = await wait(send())
      if (answer.outcome === 'refused') {
        remember(false)
        return tell({
          icon: 'error',
          title: refusedTitle,
          text: answer.message,
          onPress: onRefused,
        })
      }
      const status = await askStatus()
      if (answer.outcome === 'done') tellReceived(answer.message, status)
      else if (isUnderReview(status)) tellReceived(underReview(), status)
      else tell(maybeDone())
    })
}
