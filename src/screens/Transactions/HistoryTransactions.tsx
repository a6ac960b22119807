import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { FilterPopup } from '../../shared/components/popups/FilterPopup'
import { SearchFieldWithFilter } from '../../shared/components/fields/SearchFieldWithFilter'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { TransactionRow } from '../../shared/components/lists/TransactionRow'
import { space } from '../../shared/theme'
import { kindText } from '../../shared/kindText'
import { hidesRows, type Filter } from '../../shared/listFilter'
import { useAnswer } from '../../shared/useAnswer'
import { fetchTransactionsHistory } from '../../store/paymentSlices'
import { dayText, jordanNow } from '../../utils/dates'
import {
  filterRecords,
  iconOf,
  latestFirst,
  searchRecords,
  signedAmount,
  timeOf,
  HistoryTypeChips,
} from './classicRecords'
import type { ClassicRoutes } from './routes'

/** All transactions of the wallet. A search replaces a filter and the other way round. */
export function HistoryTransactions({ navigation }: { navigation: Navigation<ClassicRoutes> }) {
  const answer = useAnswer(fetchTransactionsHistory)
  const [isFiltering, setFiltering] = useState(false)
  const [filters, setFilters] = useState(0)
  const [criteria, setCriteria] = useState<string | Filter>('')
  const rows = useMemo(() => {
    if (!answer.data) return undefined
    if (typeof criteria !== 'string') return filterRecords(answer.data, criteria)
    return criteria ? searchRecords(answer.data, criteria) : latestFirst(answer.data)
  }, [answer.data, criteria])

  return (
    <BaseScreen>
      <TobNavBar title={t('TransactionHistory.TransactionsHistory')} />
      <View style={styles.search}>
        <SearchFieldWithFilter
          // Remounts the search field to empty it when a filter replaces the search.
          key={filters}
          setSearchText={(text) => !text && setCriteria('')}
          onBlur={(text) => text && setCriteria(text)}
          onFilterPress={() => setFiltering(true)}
          isFiltered={typeof criteria !== 'string'}
        />
      </View>
      <AnswerList
        part={JSON.stringify(criteria)}
        answer={answer}
        isRefusalEmpty
        rows={rows}
        search={typeof criteria === 'string' ? criteria : ''}
        rowHeight={48}
        keyOf={({ TransactionReference }, index) => `${TransactionReference} ${index}`}
        empty={{
          icon: ReceiptText,
          title: t('TransactionHistory.firstTrans'),
          text: t('TransactionHistory.noTrans'),
        }}
        renderRow={(record) => {
          const { text, color } = signedAmount(record)
          return (
            <TransactionRow
              icon={iconOf(record)}
              title={kindText(record.Description)}
              date={timeOf(record)}
              amount={text}
              color={color}
              onPress={() => navigation.navigate('TransactionDetails', { selectData: record })}
            />
          )
        }}
      />
      <FilterPopup
        visible={isFiltering}
        onClose={() => setFiltering(false)}
        onButtonPress={(filter) => {
          setCriteria(hidesRows(filter) ? filter : '')
          setFilters(filters + 1)
        }}
        daysTitle={`${t('TransactionHistory.filterDuration')}:`}
        days={{ minimum: dayText(jordanNow().subtract(3, 'month')) }}
        ticks={[
          {
            options: HistoryTypeChips.map((kind) => ({
              value: kind,
              text: t(`TransactionHistory.Types.${kind}`),
            })),
          },
        ]}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ search: { paddingVertical: space.m } })
