import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { PaymentSummaryModel, SummaryRow } from '../../payments/descriptor'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { AppColors } from '../../shared/colors'
import { ink, space } from '../../shared/theme'
import { shortMoney } from '../../utils/amounts'

/** A row whose value is shown below its title. */
const StackedRow = ({ title, value, isPayee, isAlone }: SummaryRow & { isAlone?: boolean }) => (
  <View style={[isPayee ? styles.payee : styles.note, isPayee && !isAlone && styles.line]}>
    <AppText size="label" color={ink.soft}>
      {title.trim()}
    </AppText>
    <AppText size={isPayee ? 'subtitle' : 'label'} color={ink.strong}>
      {value}
    </AppText>
  </View>
)

/** The rows of a payment, with the payee first. */
export function Details({ rows }: { rows: SummaryRow[] }) {
  const payee = rows.find(({ isPayee }) => isPayee)
  return (
    <Panel style={styles.details}>
      {payee && <StackedRow {...payee} isAlone={rows.length === 1} />}
      {rows.map((row, index) => {
        if (row === payee) return null
        if (row.type === 'description') return <StackedRow key={index} {...row} />
        return <ValueRow key={index} label={row.title.trim()} value={row.value} />
      })}
    </Panel>
  )
}

type Props = PaymentSummaryModel['footer'] & {
  /** Replaces the row with the amount. Null: no such row. */
  amountLine?: ReactNode
  /** Appended to the title of the fees. */
  feesMark?: string
  totalTitle?: string
}

/** The amounts of a payment. The total is the sum that leaves the wallet. */
export const Totals = ({
  amount,
  fees,
  discount,
  totalAmount,
  amountLine = <ValueRow label={t('PaymentFlow.Amount')} value={shortMoney(amount)} />,
  feesMark = '',
  totalTitle = t('PaymentFlow.TotalAmount'),
}: Props) => (
  <Panel style={styles.totals}>
    {amountLine}
    <ValueRow label={t('PaymentFlow.Fees') + feesMark} value={shortMoney(fees)} />
    {discount > 0 && <ValueRow label={t('PaymentFlow.CodeDiscount')} fils={-discount} />}
    <View style={styles.rule} />
    <View style={styles.total}>
      <AppText size="heading" color={ink.strong}>
        {totalTitle}
      </AppText>
      <Amount bold fils={totalAmount} isShort size="title" color={ink.strong} style={styles.sum} />
    </View>
  </Panel>
)

const styles = StyleSheet.create({
  details: { paddingVertical: space.s },
  note: { paddingVertical: space.s },
  payee: { paddingVertical: space.s },
  line: {
    paddingBottom: space.l,
    marginBottom: space.s,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  totals: { backgroundColor: AppColors.backgroundGray, paddingVertical: space.s },
  rule: {
    marginVertical: space.s,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: AppColors.borderGray,
  },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.l,
    paddingVertical: space.s,
  },
  sum: { marginStart: 'auto' },
})
