import { t } from '../i18n'
import { fetchCreditCardRequestInfo } from '../store/cardSlices'
import { useAppDispatch } from '../store/store'
import { useStep } from './useStep'

/** Opens the credit card application, unless the status of the last request says otherwise. */
export function useCardApplication(open: () => void) {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  return () =>
    void run(async ({ ask, tell }) => {
      const title = t('CreditCards.PleaseCheck')
      const request = await ask(dispatch(fetchCreditCardRequestInfo.once()), { title })
      if (!request || request.ccreqstatus === '2') return open
      const text = request.ccreqstatusDesc || t('General.PleaseTryAgain')
      tell({ icon: 'waiting', title, text })
    })
}
