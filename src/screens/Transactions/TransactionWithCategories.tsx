import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useNow } from '../../shared/live'
import { DetailRow } from './DetailRow'

/** The filter for all categories. No category has an empty id. */
const ALL = ''

/** All transactions of a period, or those of one category. */
export function TransactionWithCategories({ route }: ScreenProps<'TransactionWithCategories'>) {
  const { transactionDate, data, categores } = route.params
  const [picked, setPicked] = useState(ALL)
  const answer = useNow(data)
  const rows = useMemo(
    () => answer.data?.filter(({ CategoryId }) => picked === ALL || CategoryId === picked),
    [answer.data, picked],
  )
  // The list has a category twice if it has both expenses and deposits, so duplicates are removed.
  const names = new Map(categores.toReversed().map(({ Key, Value }) => [Value, Key]))
  const ids = new Set(categores.map(({ Value }) => Value))
  return (
    <BaseScreen>
      <TobNavBar title={t('Transactions.Home')} />
      <View style={styles.chips}>
        <FilterButtons
          buttons={[
            { id: ALL, text: t('Transactions.All') },
            ...[...ids].map((id) => ({ id, text: names.get(id)! })),
          ]}
          picked={picked}
          onPick={setPicked}
        />
      </View>
      <AnswerList
        // Remounts the list, so that each category starts at the top.
        key={picked}
        answer={{ ...answer, data: rows }}
        keyOf={({ ID }, index) => `${ID} ${index}`}
        empty={{ icon: ReceiptText, title: t('Transactions.NoTransactions') }}
        renderRow={(row) => <DetailRow isShort row={row} period={transactionDate} list={data} />}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({ chips: { paddingVertical: space.m } })
