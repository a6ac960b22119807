import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { SOAFile } from '../../services/statements'
import { useStep } from '../../shared/useStep'

/** Creates a statement file and opens its download page, or says that there are no transactions. */
export function useStatement() {
  const { run, isBusy } = useStep()
  const request = (statement: Parameters<typeof SOAFile>[0], onEmpty?: () => void) =>
    run(async ({ ask, tell }) => {
      const SOALink = await ask(SOAFile(statement), {
        title: t('TransactionHistory.FailedRequest'),
      })
      if (SOALink) return () => navigate('DownloadStatment', { SOALink })
      onEmpty?.()
      tell({
        icon: 'error',
        title: t('TransactionHistory.FailedRequest'),
        text: t('TransactionHistory.NoTransaction'),
      })
    })
  return { request, isBusy }
}
