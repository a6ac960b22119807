import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CardKind, CardRecord } from '../../services/cards'
import { Heading } from '../../shared/components/content/Heading'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { space } from '../../shared/theme'
import { LimitPanel } from './LimitPanel'
import { channels, switched, withAmount, type Channel, type LimitPeriod } from './limits'
import { PeriodChoice } from './PeriodChoice'
import { useCardLimits } from './useCardLimits'

const periods = () => [
  { value: '1' as const, text: t('cards.perDay') },
  { value: '3' as const, text: t('cards.Pertransaction') },
  { value: '2' as const, text: t('cards.perMonth') },
]

type Props = {
  card: CardRecord
  kind?: CardKind
  /** Highest limits of each channel. While undefined, skeletons are drawn instead of the limits. */
  maximaOf: ((channel: Channel) => Record<LimitPeriod, number>) | undefined
  /** False for frozen and expired cards: their limits are read-only. */
  isUsable: boolean
  /** The period whose limits are shown. The parent keeps it when another card is selected. */
  period: LimitPeriod
  onPeriod: (period: LimitPeriod) => void
}

/** Spending limits of a card for each channel, such as shops and cash machines. */
export function CardLimits({
  card,
  kind = 'DebitCard',
  maximaOf,
  isUsable,
  period,
  onPeriod,
}: Props) {
  const { answer, save } = useCardLimits(card, kind)
  // Not every channel has a limit for each period.
  const shown = channels.filter((channel) => !maximaOf || maximaOf(channel)[period] > 0)

  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <Heading style={styles.heading}>{t('cards.Limits')}</Heading>
        <PeriodChoice
          label={t('cards.Limits')}
          options={periods()}
          value={period}
          onChange={onPeriod}
        />
      </View>
      <AnswerView answer={answer}>
        {(limitOf) =>
          shown.map((channel) => {
            const limit = limitOf(channel)
            const maxima = maximaOf?.(channel)
            if (!limit || !maxima) return <Skeleton key={channel} style={styles.waiting} />
            return (
              <LimitPanel
                key={channel}
                channel={channel}
                isActive={isUsable && limit.isActive}
                isUsable={isUsable}
                amount={limit.amounts[period]}
                most={maxima[period]}
                isExact={kind === 'CreditCard'}
                onSwitch={() => void save(channel, switched(limit, maxima))}
                onSave={(amount) => void save(channel, withAmount(limit, period, amount), period)}
              />
            )
          })
        }
      </AnswerView>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: space.m, marginTop: space.s },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  heading: { flex: 1 },
  waiting: { height: 150 },
})
