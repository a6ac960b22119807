import { memo } from 'react'
import { useLanguage } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import { isExpense, type ReportPeriod, type TransactionDetail } from '../../services/spending'
import { TransactionRow } from '../../shared/components/lists/TransactionRow'
import { TransactionIconMap } from '../../shared/transactionIcons'
import { money, shortMoney, toFils } from '../../utils/amounts'
import { timeText } from './periods'
import type { ListedTransactions } from './routes'

type Props = {
  row: TransactionDetail
  period: ReportPeriod
  list: ListedTransactions
  /** Leaves out zeros at the end of the amount: "15". */
  isShort?: boolean
}

/** The row of a transaction in a report. Memoised, since long lists re-render while scrolling. */
export const DetailRow = memo(function DetailRow({ row, period, list, isShort }: Props) {
  useLanguage()
  return (
    <TransactionRow
      icon={TransactionIconMap.get(row.IconName)}
      title={row.SubCategory}
      date={timeText(row)}
      amount={(isShort ? shortMoney : money)(toFils(row.Amount))}
      direction={isExpense(row) ? 'out' : 'in'}
      onPress={() =>
        push('TransactionsDetails', {
          transactionID: row.ID,
          transactionDate: period,
          data: row,
          list,
        })
      }
    />
  )
})
