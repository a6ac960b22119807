import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  GetCardSpendHistory,
  VQ_GetCardTransHistory,
  type CardTransaction,
} from '../../services/cards'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { TransactionRow } from '../../shared/components/lists/TransactionRow'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useCard } from '../../store/cardId'
import { getMoment } from '../../utils/dates'
import { amountText } from './amountText'
import { HistoryRange, lastMonth, type Range } from './HistoryRange'
import type { CardStackRoutes } from './routes'
import { serverDay } from './serverDay'

const newestFirst = (one: CardTransaction, other: CardTransaction) =>
  other.TransactionReference.localeCompare(one.TransactionReference, 'en', { numeric: true })

/** Payments of a prepaid card in a date range, by default the last month. */
export default function CardHistory({
  navigation,
  route,
}: ScreenProps<'CardHistory', CardStackRoutes>) {
  const card = useCard(route.params)
  const initial = lastMonth()
  const [{ from, to } = initial, setRange] = useState<Range>()
  const range = {
    CardNumber: card?.CardNumber,
    FromDate: serverDay(getMoment(from).result),
    ToDate: serverDay(getMoment(to).result),
  }
  const isLastMonth = from === initial.from && to === initial.to

  const spent = useAnswer(GetCardSpendHistory, range, { isReady: !!card })
  const transactions = useAnswer(VQ_GetCardTransHistory, range, { isReady: !!card })
  const reload = async () => void (await Promise.all([spent.reload(), transactions.reload()]))

  return (
    <BaseScreen>
      <TobNavBar title={t('cards.history')} />
      <AnswerList
        answer={{ ...transactions, reload }}
        rows={
          isLastMonth && transactions.data
            ? [...transactions.data].sort(newestFirst)
            : transactions.data
        }
        isRefusalEmpty
        keyOf={({ TransactionReference }, index) => `${TransactionReference} ${index}`}
        renderRow={(row) => (
          <TransactionRow
            icon={CreditCard}
            title={row.POS}
            date={row.EntryDate}
            amount={amountText(row.TransactionAmount)}
            color={AppColors.errorRed}
            onPress={() => navigation.navigate('CardHistoryDetails', { selectData: row })}
          />
        )}
        empty={{ icon: ReceiptText, title: t('cards.noTrans'), text: t('cards.historyEmpty') }}
        header={
          <View style={styles.header}>
            <HistoryRange range={{ from, to }} onChange={setRange} />
            <View>
              <AppText color={ink.soft}>{t('cards.Spent')}</AppText>
              <Amount isShort fils={spent.data?.Amount ?? NaN} size="title" />
            </View>
          </View>
        }
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  header: {
    paddingTop: space.l,
    paddingHorizontal: space.xl,
    paddingBottom: space.s,
    gap: space.s,
  },
})
