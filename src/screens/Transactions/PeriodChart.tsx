import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { Moving } from '../../shared/components/motion/Moving'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { directions, type Direction } from '../../shared/components/lists/TransactionRow'
import { ink, ownColor, smooth, space } from '../../shared/theme'
import { money, type Fils } from '../../utils/amounts'
import { ticksOf, type Bar } from './chartBars'

const HEIGHT = 208
/** The width of a digit beside the axis. */
const DIGIT = 6.5
/** The minimum height of a bar, so that small amounts stay visible beside large ones. */
const MIN_HEIGHT = 3

const colors = { in: '#53A7FD', out: '#29519C' }

/** Dinars with up to two decimals, and from a thousand on without: "892.5", "96,893". */
const tickText = (fils: Fils) => {
  const parts = Math.abs(fils) < 1_000_000 ? 100 : 1
  const dinars = Math.round((fils / 1000) * parts) / parts
  return String(dinars).replace(/\B(?=(\d{3})+(\.|$))/g, ',')
}

/** A legend entry, with the amount of the selected bar. */
const LegendEntry = ({ of, fils }: { of: Direction; fils?: Fils }) => (
  <View style={styles.side}>
    <View style={[styles.sample, { backgroundColor: colors[of] }]}>
      <Icon of={directions[of].icon} mirrored size={12} color={AppColors.white} />
    </View>
    <AppText size="note" color={ink.soft}>
      {t(directions[of].label)}
    </AppText>
    {fils !== undefined && (
      <AppText bold size="note" color={ink.strong}>
        {money(fils)}
      </AppText>
    )}
  </View>
)

type Props = {
  bars: Bar[]
  /** False without a report: then the chart is empty, and its amounts are unknown. */
  isKnown: boolean
  isLoading: boolean
}

/** A bar chart with deposits above the line and expenses below it. A tap on a bar shows its amounts. */
export function PeriodChart({ bars, isKnown, isLoading }: Props) {
  const [touched, setTouched] = useState<number>()
  const { ticks, zero, scale } = ticksOf(bars, HEIGHT)
  const shown = isKnown ? bars[touched ?? -1] : undefined
  const axis = Math.max(40, ...ticks.map(({ value }) => tickText(value).length * DIGIT))

  const column = (of: Direction, fils: Fils) => {
    const height = fils && Math.max(MIN_HEIGHT, fils * scale)
    const from = { y: of === 'in' ? height : -height }
    return (
      <View
        style={[
          styles.half,
          of === 'in'
            ? { top: 0, height: zero, justifyContent: 'flex-end' }
            : { top: zero, height: HEIGHT - zero },
        ]}
      >
        {height > 0 && (
          <Moving
            at={{}}
            from={from}
            duration={450}
            style={[
              styles.bar,
              of === 'in' ? styles.up : styles.down,
              { height, backgroundColor: colors[of] },
            ]}
          />
        )}
      </View>
    )
  }

  return (
    <View aria-busy={isLoading}>
      <View style={styles.legend}>
        <LegendEntry of="in" fils={shown?.deposits} />
        <LegendEntry of="out" fils={shown?.expenses} />
      </View>
      <View style={styles.chart}>
        {ticks.map(({ value, y }) => (
          <View key={value} style={[styles.tick, { top: y - 8 }]}>
            <AppText
              size="tiny"
              textAlign="right"
              numberOfLines={1}
              color={ink.muted}
              style={{ width: axis }}
            >
              {tickText(value)}
            </AppText>
            <View style={[styles.rule, value === 0 && styles.zero]} />
          </View>
        ))}
        <View style={[styles.columns, { marginStart: axis + space.s }]}>
          {bars.map(({ label, deposits, expenses }, index) => {
            const isTouched = index === touched
            const figures = `${t(directions.in.label)} ${money(deposits)}, ${t(directions.out.label)} ${money(expenses)}`
            return (
              <Touchable
                key={index}
                label={isKnown ? `${label}: ${figures}` : label}
                isOn={isTouched}
                disabled={!isKnown}
                onPress={() => setTouched(isTouched ? undefined : index)}
                style={[styles.column, isTouched && styles.touched]}
              >
                <View style={styles.bars}>
                  <View style={styles.slot}>{column('in', deposits)}</View>
                  <View style={styles.slot}>{column('out', expenses)}</View>
                </View>
                <AppText
                  bold={isTouched}
                  size="tiny"
                  numberOfLines={1}
                  textAlign="center"
                  color={isTouched ? ink.strong : ink.muted}
                >
                  {label}
                </AppText>
              </Touchable>
            )
          })}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l, rowGap: space.xs },
  side: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sample: {
    width: 18,
    height: 18,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    ...ownColor,
  },
  chart: { height: HEIGHT + 28, marginTop: space.l },
  tick: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
  rule: { flex: 1, height: 1, backgroundColor: ink.hairline },
  zero: { backgroundColor: ink.idle },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1, ...smooth(8) },
  touched: { backgroundColor: 'rgba(69, 161, 255, 0.12)' },
  bars: { height: HEIGHT, flexDirection: 'row', justifyContent: 'center', gap: 2 },
  slot: { width: '30%', maxWidth: 18 },
  half: { position: 'absolute', start: 0, end: 0, overflow: 'hidden' },
  bar: { width: '100%', ...ownColor },
  up: { borderTopStartRadius: 5, borderTopEndRadius: 5 },
  down: { borderBottomStartRadius: 5, borderBottomEndRadius: 5 },
})
