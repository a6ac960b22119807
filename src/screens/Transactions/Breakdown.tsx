import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { StyleSheet, View } from 'react-native'
import { counted, t } from '../../i18n'
import type { CategorySummary, ReportPeriod, SpendingGroup } from '../../services/spending'
import { Amount } from '../../shared/components/content/Amount'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Heading } from '../../shared/components/content/Heading'
import { ForwardIcon } from '../../shared/components/content/Icon'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, space } from '../../shared/theme'
import type { Answered } from '../../shared/useAnswer'
import { dinars, toFils } from '../../utils/amounts'
import { EDGE, HalfRing } from './HalfRing'
import { daysOf, rangeLabel } from './periods'

type Props = {
  title: string
  answer: Answered<CategorySummary>
  /** The title of the sum in the ring. The period's dates stand below it. */
  label: string
  period: ReportPeriod
  colorOf: (id: string) => string
  onPick: (group: SpendingGroup) => void
}

/** A sum and its parts, as a half ring chart and as a list. */
export function Breakdown({ title, answer, label, period, colorOf, onPick }: Props) {
  const { total, groups } = answer.data ?? {}
  return (
    <BaseScreen>
      <TobNavBar title={title} />
      <AnswerList
        answer={{ ...answer, data: groups }}
        isRefusalEmpty
        rowHeight={52}
        keyOf={({ id }) => id}
        empty={{ icon: ReceiptText, title: t('Transactions.NoTransactions') }}
        header={
          <View style={styles.header}>
            <HalfRing
              slices={(groups ?? []).map(({ id, TotalPercentageValue = 0 }) => ({
                share: TotalPercentageValue,
                color: colorOf(id),
              }))}
            >
              <AppText size="note" color={ink.soft}>
                {label}
              </AppText>
              <Amount
                fils={total === undefined ? NaN : toFils(total)}
                size="title"
                textAlign="center"
              />
              <AppText size="tiny" textAlign="center" color={ink.soft}>
                {rangeLabel(daysOf(period))}
              </AppText>
            </HalfRing>
            <Heading style={styles.heading}>{t('Transactions.Categories')}</Heading>
          </View>
        }
        renderRow={(group) => (
          <Part group={group} color={colorOf(group.id)} onPress={() => onPick(group)} />
        )}
      />
    </BaseScreen>
  )
}

type PartProps = { group: SpendingGroup; color: string; onPress: () => void }

function Part({ group, color, onPress }: PartProps) {
  const { name, TransactionCount, TotalAmount, TotalPercentageValue } = group
  return (
    <Touchable onPress={onPress} style={styles.part}>
      <View style={styles.line}>
        <View style={styles.texts}>
          <AppText size="label" color={ink.strong}>
            {name}
          </AppText>
          {TransactionCount !== undefined && (
            <AppText size="note" color={ink.soft}>
              {counted('Transactions.Count', TransactionCount)}
            </AppText>
          )}
        </View>
        <View style={styles.end}>
          <AppText bold size="label" color={ink.strong}>
            {dinars(toFils(TotalAmount))}
          </AppText>
          {TotalPercentageValue !== undefined && (
            <AppText size="note" color={ink.soft}>
              {TotalPercentageValue} %
            </AppText>
          )}
        </View>
        <ForwardIcon />
      </View>
      <View style={styles.track}>
        <View
          style={[
            styles.bar,
            { width: `${Math.min(100, TotalPercentageValue ?? 0)}%`, backgroundColor: color },
          ]}
        />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  header: { paddingTop: 24, paddingHorizontal: space.xl },
  heading: { marginTop: space.xxl, marginBottom: space.xs },
  part: { gap: space.s, paddingHorizontal: space.xl, paddingVertical: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1 },
  end: { alignItems: 'flex-end' },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '#F0F1F9' },
  bar: { height: '100%', borderRadius: 4, borderWidth: 1, borderColor: EDGE },
})
