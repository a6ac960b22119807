import type { ManipulateType } from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { GetCardSpendHistory, type CardRecord } from '../../services/cards'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { jordanNow } from '../../utils/dates'
import { serverDay } from './serverDay'
import { PeriodChoice } from './PeriodChoice'

const starts: Record<'1' | '3' | '2', [number, ManipulateType]> = {
  1: [1, 'month'],
  3: [1, 'week'],
  2: [0, 'day'],
}
const periods = () => [
  { value: '1' as const, text: t('cards.lastMonth') },
  { value: '3' as const, text: t('cards.LastWeek') },
  { value: '2' as const, text: t('cards.hours') },
]

/** What was spent with a card in a period. */
export function useSpent({ CardNumber }: CardRecord) {
  const [period, setPeriod] = useState<'1' | '3' | '2'>('1')
  const answer = useAnswer(GetCardSpendHistory, {
    CardNumber,
    FromDate: serverDay(jordanNow().subtract(...starts[period])),
    ToDate: serverDay(jordanNow()),
  })
  return { answer, period, setPeriod }
}

/** Total spent with a card in the last day, week or month. */
export function SpentAmount({ answer, period, setPeriod }: ReturnType<typeof useSpent>) {
  return (
    <Panel style={styles.row}>
      <View style={styles.amount} aria-busy={answer.isLoading}>
        <AppText color={ink.soft}>{t('cards.Spent')}</AppText>
        <Amount isShort fils={answer.data?.Amount ?? NaN} size="title" />
      </View>
      <PeriodChoice
        label={t('cards.Spent')}
        options={periods()}
        value={period}
        onChange={setPeriod}
      />
    </Panel>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
})
