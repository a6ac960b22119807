import type { Answer } from '../../services/core/answer'
import { t } from '../../i18n'
import { noAnswerText } from '../../shared/messages'
import { useStep } from '../../shared/useStep'

/**
 * Runs an inquiry and continues with the bill, or shows why there is none:
 * `inquire(() => BillersInquiry(…), (bill) => pay(bill))`.
 */
export function useInquiry({ title = t('profile.PleaseTryAgain'), lost = noAnswerText() } = {}) {
  const { run } = useStep()
  return <Bill>(
    call: () => Promise<Answer<Bill>>,
    follow: (bill: Bill) => void,
    /** Replaces the message, such as by an error in the form. */
    onRefused?: () => void,
  ) =>
    run(async ({ wait, tell }) => {
      const answer = await wait(call())
      if (answer.outcome === 'done') return () => follow(answer.data)
      if (answer.outcome === 'refused' && onRefused) return onRefused
      const reason = answer.outcome === 'refused' ? answer.message : lost
      tell({ icon: 'error', title, text: reason || t('cards.PleaseTryAgain') })
    })
}
