import { t } from '../../i18n'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Segments } from '../../shared/components/choices/Segments'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Reports } from './Reports'
import { StatementOfAccount } from './StatementOfAccount'

/** The reports and the statement of the wallet. */
export const TransactionsHome = () => (
  <BaseScreen>
    <TobNavBar title={t('Transactions.Home')} />
    <Segments
      tabs={[
        { title: t('Transactions.Reports'), content: <Reports /> },
        { title: t('Transactions.StatementOfAccount'), content: <StatementOfAccount /> },
      ]}
    />
  </BaseScreen>
)
