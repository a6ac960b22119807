import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { linkStatus } from './linkStatus'
import type { PayMeStackRoutes } from './routes'

/** The details and the status of a payment link. */
export function RuzOvErivDetails({ route }: ScreenProps<'RuzOvErivDetails', PayMeStackRoutes>) {
  const { ReceiverNumber, Amount, ENTRY_DATE, Code_ref, Status, STATUS_DATE } =
    route.params.item.item
  return (
    <FormScreen heading={t('RuzOvEriv.TransactionDetails')}>
      <Panel>
        <ValueRow label={t('RuzOvEriv.ReceiverNumber')} value={ReceiverNumber || '—'} />
        <ValueRow label={t('RuzOvEriv.RequestedAmount')} value={Amount || '—'} />
        <ValueRow label={t('RuzOvEriv.RequestDate')} value={ENTRY_DATE} />
        <ValueRow label={t('RuzOvEriv.Reference')} value={Code_ref} />
        <ValueRow label={t('RuzOvEriv.RequestStatus')} value={linkStatus(Status)} />
        {Status === '1' && <ValueRow label={t('RuzOvEriv.PaymentDate')} value={STATUS_DATE} />}
      </Panel>
    </FormScreen>
  )
}
