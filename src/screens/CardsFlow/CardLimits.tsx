import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { CardKind } from '../../services/cards'
import { Heading } from '../../shared/components/content/Heading'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { space } from '../../shared/theme'
import type { Fils } from '../../utils/amounts'
import { LimitPanel } from './LimitPanel'
import { switched, withAmount, type Channel, type Limit, type LimitPeriod } from './limits'
import { PeriodChoice } from './PeriodChoice'
import type { useCardLimits } from './useCardLimits'

const periods = () => [
  { value: '1' as const, text: t('cards.perDay') },
  { value: '3' as const, text: t('cards.Pertransaction') },
  { value: '2' as const, text: t('cards.perMonth') },
]

type Props = {
  limits: ReturnType<typeof useCardLimits>
  kind?: CardKind
  /** Highest limits of each channel, NaN while they are unknown. */
  maximaOf: (channel: Channel) => Record<LimitPeriod, Fils>
  /** False for frozen and expired cards: their limits are read-only. */
  isUsable: boolean
  /** The period whose limits are shown. The parent keeps it when another card is selected. */
  period: LimitPeriod
  onPeriod: (period: LimitPeriod) => void
}

/**
 * Spending limits of a card for each channel, such as shops and cash machines. The page around it tells which
 * ones got lost.
 */
export function CardLimits({
  limits: { risks, contactless, save },
  kind = 'DebitCard',
  maximaOf,
  isUsable,
  period,
  onPeriod,
}: Props) {
  // Not every channel has a limit for each period.
  const isShown = (channel: Channel) => maximaOf(channel)[period] !== 0

  const panelOf = (channel: Channel, limit: Limit) => {
    const maxima = maximaOf(channel)
    return (
      <LimitPanel
        key={channel}
        channel={channel}
        isActive={isUsable && limit.isActive}
        isUsable={isUsable}
        amount={limit.amounts[period]}
        most={maxima[period]}
        isExact={kind === 'CreditCard'}
        onSwitch={() => void save(channel, switched(!limit.isActive, maxima))}
        onSave={(amount, isSlid) =>
          void save(channel, withAmount(period, amount), { period, isSlid })
        }
      />
    )
  }
  const panelsOf = (of: Channel[], { data: limitOf, isLoading }: typeof risks) =>
    of.filter(isShown).map((channel) => {
      if (limitOf) return panelOf(channel, limitOf(channel))
      return isLoading && <Skeleton key={channel} style={styles.waiting} />
    })

  if (![risks, contactless].some(({ data, isLoading }) => data || isLoading)) return null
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
      {panelsOf(['1', '3', '2'], risks)}
      {panelsOf(['4'], contactless)}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: space.m, marginTop: space.s },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
  heading: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  waiting: { height: 150 },
})
