import { useContext } from 'react'
import type { Answer } from '../../services/core/answer'
import { t } from '../../i18n'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { noAnswerText } from '../../shared/messages'
import { useStep } from '../../shared/useStep'

/**
 * Asks what is due and goes on with the answer: `inquire(() => BillersInquiry(…), (bill) => pay(bill))`. A
 * holder who gets none is told why.
 */
export function useInquiry({ title = t('profile.PleaseTryAgain'), lost = noAnswerText() } = {}) {
  const { run } = useStep()
  const { say } = useContext(MessageContext)
  return <Bill>(
    call: () => Promise<Answer<Bill>>,
    follow: (bill: Bill) => void,
    /** Says so in the form, in place of the message. */
    onRefused?: () => void,
  ) =>
    run(async ({ wait }) => {
      const answer = await wait(call())
      if (answer.outcome === 'done') return () => follow(answer.data)
      if (answer.outcome === 'refused' && onRefused) return onRefused
      const reason = answer.outcome === 'refused' ? answer.message : lost
      say({ icon: 'error', title, text: reason || t('cards.PleaseTryAgain') })
    })
}
