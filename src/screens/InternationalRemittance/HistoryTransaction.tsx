import Send from 'lucide/dist/esm/icons/send.mjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { RemittanceHistoryItem } from '../../services/remittances'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { SearchField } from '../../shared/components/fields/SearchField'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { fetchRemittanceHistory } from '../../store/remittanceSlices'
import { money, toFils } from '../../utils/amounts'
import { parseMonthFirst, formatDate } from '../../utils/dates'
import { contains } from '../../utils/search'
import { fullName } from './namesAsked'
import { statusOf } from './remittanceStatus'
import type { RemittanceStackRoutes } from './routes'

function dayOf({ Trxdate }: RemittanceHistoryItem) {
  const day = parseMonthFirst(Trxdate)
  if (!day) return Trxdate
  const date = formatDate(day, { day: '2-digit', month: 'short', year: 'numeric' })
  return `${formatDate(day, { weekday: 'long' })} ${date}`
}

/** The remittances that the holder has sent, with their status. */
export function HistoryTransaction({
  navigation,
}: {
  navigation: Navigation<RemittanceStackRoutes>
}) {
  const answer = useAnswer(fetchRemittanceHistory)
  const [search, setSearch] = useState('')
  const rows = useMemo(
    () =>
      answer.data?.filter((row) =>
        contains([row.RecieverFirstName, row.RecieverLastName, row.Dest_country], search),
      ),
    [answer.data, search],
  )
  return (
    <BaseScreen>
      <TobNavBar title={t('IRFlow.MyTransactions')} />
      {(answer.data ? answer.data.length > 0 : answer.isLoading) && (
        <SearchField searchText={search} setSearchText={setSearch} style={styles.search} />
      )}
      <AnswerList
        answer={answer}
        isRefusalEmpty
        rows={rows}
        search={search}
        keyOf={({ RefID }) => RefID}
        headingOf={dayOf}
        renderRow={(row) => (
          <Row
            row={row}
            onPress={() => navigation.navigate('HistoryDetails', { selectItem: row })}
          />
        )}
        empty={{
          icon: Send,
          title: t('IRFlow.NoTransaction'),
          text: t('IRFlow.NoTransactionReason'),
        }}
      />
    </BaseScreen>
  )
}

function Row({ row, onPress }: { row: RemittanceHistoryItem; onPress: () => void }) {
  const status = statusOf(row)
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText bold size="label" color={ink.strong} style={styles.name}>
            {fullName(row.RecieverFirstName, row.RecieverLastName)}
          </AppText>
          <AppText numberOfLines={3} color={status.color} style={styles.status}>
            {status.text}
          </AppText>
        </View>
        <AppText size="note" color={ink.soft}>
          {t('IRFlow.MTCN')}: {row.MTCN}
        </AppText>
        <View style={styles.line}>
          <AppText size="note" color={ink.soft} style={styles.name}>
            {row.Dest_country}
          </AppText>
          <AppText color={ink.strong}>{money(toFils(row.Amount))}</AppText>
        </View>
      </View>
      <ForwardIcon />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.xl },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
    marginHorizontal: space.xl,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.m },
  name: { flex: 1 },
  status: { maxWidth: '50%' },
})
