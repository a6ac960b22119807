import { useContext } from 'react'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { SOAFile } from '../../services/statements'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'

/** Creates a statement file and opens its download page, or says that there are no transactions. */
export function useStatement() {
  const { say } = useContext(MessageContext)
  const { run, isBusy } = useStep()
  const request = (statement: Parameters<typeof SOAFile>[0], onEmpty?: () => void) =>
    run(async ({ ask }) => {
      const SOALink = await ask(SOAFile(statement), {
        title: t('TransactionHistory.FailedRequest'),
      })
      if (SOALink) return () => navigate('DownloadStatment', { SOALink })
      onEmpty?.()
      say({
        icon: 'error',
        title: t('TransactionHistory.FailedRequest'),
        text: t('TransactionHistory.NoTransaction'),
      })
    })
  return { request, isBusy }
}
