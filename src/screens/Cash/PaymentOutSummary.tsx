import { t } from '../../i18n'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { toFils } from '../../utils/amounts'
import type { CashResult } from './routes'

/** The amounts of a cash withdrawal. */
export const PaymentOutSummary = ({ route }: { route: { params: { results: CashResult } } }) => {
  const { Amount, Fees, AmountFees } = route.params.results
  return (
    <FormScreen
      heading={t('CICO.Payments')}
      footer={<VQButton type="solid" title={t('CICO.Pay')} />}
    >
      <Panel>
        <ValueRow label={t('MerchantFlow.TransactionType')} value={t('CICO.CashOutType')} />
        <ValueRow label={t('CICO.Amount')} fils={toFils(Amount)} />
        <ValueRow label={t('CICO.Fees')} fils={toFils(Fees)} />
        <ValueRow label={t('CICO.TotalAmount')} fils={toFils(AmountFees)} isStrong />
      </Panel>
    </FormScreen>
  )
}
