import BadgePercent from 'lucide/dist/esm/icons/badge-percent.mjs'
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { keyOf } from '../../services/cards'
import {
  GetCreditCardTransactionHistory,
  type CreditCardTransaction,
} from '../../services/heldCreditCards'
import { AppColors } from '../../shared/colors'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { ListItem } from '../../shared/components/lists/ListItem'
import { TransactionRow } from '../../shared/components/lists/TransactionRow'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { kindText } from '../../shared/kindText'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useCard } from '../../store/cardId'
import { getMoment } from '../../utils/dates'
import { amountText } from './amountText'
import { HistoryRange, lastMonth, type Range } from './HistoryRange'
import type { CardStackRoutes } from './routes'

const credits = [
  'Credit card Payment',
  'Cashback Rewards',
  'Credit Adjustment',
  'Credit card reversal',
  'Credit card refund',
]

const colorOf = ({ merchantName, Description }: CreditCardTransaction, more: string[] = []) =>
  [...credits, ...more].includes(merchantName) || Description === 'Credit card refund'
    ? AppColors.green
    : AppColors.errorRed

/** Formats a date as "DD/MM/YY", with Latin digits in Arabic too. */
const shortDay = (date: string) => getMoment(date).result.locale('en').format('DD/MM/YY')

/** Payments and refunds of a credit card in a date range. */
export function CreditCardHistory({
  navigation,
  route,
}: ScreenProps<'CreditCardHistory', CardStackRoutes>) {
  const card = useCard(route.params)
  const [range = lastMonth(), setRange] = useState<Range>()
  const { CardNumber, ExpDate } = card ? keyOf(card) : {}
  const transactions = useAnswer(
    GetCreditCardTransactionHistory,
    { CardNumber, ExpDate, FromDate: shortDay(range.from), ToDate: shortDay(range.to) },
    { isReady: !!card },
  )
  return (
    <BaseScreen>
      <TobNavBar title={t('cards.history')} />
      <AnswerList
        answer={transactions}
        isRefusalEmpty
        keyOf={(row, index) => `${row.EntryDate} ${index}`}
        renderRow={(row) => (
          <TransactionRow
            icon={row.merchantName === 'Cashback Rewards' ? BadgePercent : CreditCard}
            title={kindText(row.merchantName)}
            date={row.tranDate}
            amount={amountText(row.tranAmout)}
            color={colorOf(row)}
            onPress={() => navigation.navigate('CCHistoryDetails', { selectData: row })}
          />
        )}
        empty={{ icon: ReceiptText, title: t('cards.noTrans'), text: t('cards.historyEmpty') }}
        header={
          <View style={{ paddingTop: space.l, paddingHorizontal: space.xl, paddingBottom: 10 }}>
            <HistoryRange range={range} onChange={setRange} />
          </View>
        }
      />
    </BaseScreen>
  )
}

/** One transaction of a credit card. */
export function CCHistoryDetails({ route }: ScreenProps<'CCHistoryDetails', CardStackRoutes>) {
  const { selectData: row } = route.params
  return (
    <FormScreen heading={t('TransactionHistory.TransactionsDetails')}>
      <Panel>
        <ListItem
          icon={CreditCard}
          title={kindText(row.merchantName)}
          description={row.EntryDate}
        />
        <ValueRow
          label={t('PaymentFlow.TotalAmount')}
          value={amountText(row.tranAmout)}
          color={colorOf(row, ['Installment payment'])}
          isStrong
        />
        <ValueRow label={t('CreditCards.PaymentDate')} value={row.tranDate} />
        <ValueRow label={t('CreditCards.TransactionType')} value={kindText(row.Description)} />
      </Panel>
    </FormScreen>
  )
}
