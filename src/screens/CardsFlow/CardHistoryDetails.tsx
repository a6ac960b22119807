import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { ListItem } from '../../shared/components/lists/ListItem'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { kindText } from '../../shared/kindText'
import { amountText } from './amountText'
import type { CardStackRoutes } from './routes'

/** One payment of a card. */
export default function CardHistoryDetails({
  route,
}: ScreenProps<'CardHistoryDetails', CardStackRoutes>) {
  const { selectData: row } = route.params
  return (
    <FormScreen heading={t('TransactionHistory.TransactionsDetails')}>
      <Panel>
        <ListItem icon={CreditCard} title={kindText(row.Description)} description={row.EntryDate} />
        <ValueRow
          label={t('PaymentFlow.TotalAmount')}
          value={amountText(row.TransactionAmount)}
          isStrong
        />
        <ValueRow label={t('TransactionHistory.transID')} value={row.TransactionReference} />
        <ValueRow label={t('TransactionHistory.PaidOn')} value={row.EntryDate} />
        <ValueRow label={t('MerchantFlow.MerchantName')} value={row.POS.trim()} />
      </Panel>
    </FormScreen>
  )
}
