import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs'
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs'
import ChevronUp from 'lucide/dist/esm/icons/chevron-up.mjs'
import { useEffect, useRef, useState, type ComponentRef } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { formatDate } from '../../../utils/dates'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon, type Drawing } from '../content/Icon'
import { IconButton } from '../buttons/IconButton'
import { Touchable } from '../buttons/Touchable'
import { ScrollView } from '../pages/ScrollView'

type CalendarProps = { selected: Date; first: Date; last: Date; onSelect(day: Date): void }

const ROW = 44

const steps: Record<string, number> = { ArrowRight: 1, ArrowLeft: -1, ArrowDown: 7, ArrowUp: -7 }

// Rounded down, so that seven columns never wrap to a second line.
const widthOf = (columns: number, count = 1) =>
  `${(Math.floor(10_000 / columns) / 100) * count}%` as const

/** A day, month or year to choose. */
function Choice(props: {
  text: string
  label?: string
  columns: number
  isSelected: boolean
  disabled?: boolean
  onPress(): void
  tabIndex?: 0 | -1
}) {
  const { text, label, columns, isSelected, disabled, onPress, tabIndex } = props
  const color = isSelected ? AppColors.white : disabled ? AppColors.lightGray : ink.strong
  return (
    <Touchable
      label={label}
      isOn={isSelected}
      tabIndex={tabIndex}
      disabled={disabled}
      onPress={onPress}
      style={[styles.cell, { width: widthOf(columns) }]}
    >
      <View style={[styles.mark, columns === 7 && styles.round, isSelected && styles.selected]}>
        <AppText color={color}>{text}</AppText>
      </View>
    </Touchable>
  )
}

/**
 * A month of days. Its heading leads to the years and from there to the months. The selected day
 * moves along, so that what is confirmed is always in sight.
 */
export function Calendar({ selected, first, last, onSelect }: CalendarProps) {
  const [choosing, setChoosing] = useState<'day' | 'month' | 'year'>('day')
  const years = useRef<ComponentRef<typeof ScrollView>>(null)
  const [year, month] = [selected.getFullYear(), selected.getMonth()]
  const start = new Date(year, month, 1)
  const end = new Date(year, month + 1, 0)

  const moveTo = (toYear: number, toMonth: number) => {
    const days = new Date(toYear, toMonth + 1, 0).getDate()
    const day = new Date(toYear, toMonth, Math.min(selected.getDate(), days))
    onSelect(day < first ? first : day > last ? last : day)
  }
  // Arrow keys move between the days; the Tab key stops at the whole month only once.
  const days = useRef<ComponentRef<typeof View>>(null)
  const [isStepping, setStepping] = useState(false)
  const step = (event: KeyboardEvent) => {
    const by = steps[event.key]
    if (!by) return
    event.preventDefault()
    const isMirrored = isRTL() && Math.abs(by) === 1
    const day = new Date(year, month, selected.getDate() + (isMirrored ? -by : by))
    if (day < first || day > last) return
    onSelect(day)
    setStepping(true)
  }
  useEffect(() => {
    if (!isStepping) return
    const grid = days.current as unknown as HTMLElement | null
    grid?.querySelector<HTMLElement>('[aria-pressed=true]')?.focus()
    setStepping(false)
  }, [isStepping])

  const arrow = (of: Drawing, by: number, isLast: boolean) => (
    <IconButton
      of={of}
      mirrored
      label={formatDate(new Date(year, month + by, 1), { month: 'long', year: 'numeric' })}
      disabled={isLast}
      color={isLast ? AppColors.lightGray : undefined}
      onPress={() => moveTo(year, month + by)}
    />
  )

  return (
    <View>
      <View style={styles.heading}>
        {choosing === 'day' && arrow(ChevronLeft, -1, start <= first)}
        <Touchable
          aria-expanded={choosing !== 'day'}
          onPress={() => setChoosing(choosing === 'day' ? 'year' : 'day')}
          style={styles.title}
        >
          <AppText bold size="body" color={ink.strong}>
            {formatDate(start, { month: 'long', year: 'numeric' })}
          </AppText>
          <Icon of={choosing === 'day' ? ChevronDown : ChevronUp} size={18} />
        </Touchable>
        {choosing === 'day' && arrow(ChevronRight, 1, end >= last)}
      </View>

      {choosing === 'year' && (
        <ScrollView
          ref={years}
          style={styles.body}
          contentContainerStyle={styles.grid}
          onContentSizeChange={() =>
            years.current?.scrollTo({
              y: ROW * (Math.floor((year - first.getFullYear()) / 4) - 2),
              animated: false,
            })
          }
        >
          {Array.from({ length: last.getFullYear() - first.getFullYear() + 1 }, (_, index) => {
            const choice = first.getFullYear() + index
            return (
              <Choice
                key={choice}
                columns={4}
                text={String(choice)}
                isSelected={choice === year}
                onPress={() => {
                  moveTo(choice, month)
                  setChoosing('month')
                }}
              />
            )
          })}
        </ScrollView>
      )}

      {choosing === 'month' && (
        <View style={[styles.body, styles.grid]}>
          {Array.from({ length: 12 }, (_, choice) => (
            <Choice
              key={choice}
              columns={3}
              text={formatDate(new Date(year, choice, 1), { month: 'long' })}
              isSelected={choice === month}
              disabled={new Date(year, choice + 1, 0) < first || new Date(year, choice, 1) > last}
              onPress={() => {
                moveTo(year, choice)
                setChoosing('day')
              }}
            />
          ))}
        </View>
      )}

      {choosing === 'day' && (
        <View
          ref={days}
          {...((Platform.OS === 'web' && { onKeyDown: step }) as object)}
          style={[styles.body, styles.grid]}
        >
          {Array.from({ length: 7 }, (_, index) => (
            // The first of October 2023 was a Sunday.
            <View key={`name${index}`} style={[styles.cell, styles.day]} aria-hidden>
              <AppText size="small" color={ink.soft}>
                {formatDate(new Date(2023, 9, 1 + index), { weekday: 'narrow' })}
              </AppText>
            </View>
          ))}
          <View style={{ width: widthOf(7, start.getDay()) }} />
          {Array.from({ length: end.getDate() }, (_, index) => {
            const day = new Date(year, month, index + 1)
            return (
              <Choice
                key={index}
                columns={7}
                text={String(index + 1)}
                label={formatDate(day, { day: 'numeric', month: 'long', year: 'numeric' })}
                isSelected={day.toDateString() === selected.toDateString()}
                disabled={day < first || day > last}
                tabIndex={day.toDateString() === selected.toDateString() ? 0 : -1}
                onPress={() => onSelect(day)}
              />
            )
          })}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', height: ROW },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  body: { height: ROW * 7 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  cell: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  day: { width: widthOf(7) },
  mark: {
    height: 36,
    minWidth: 36,
    paddingHorizontal: 8,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  round: { paddingHorizontal: 0 },
  selected: { backgroundColor: ink.strong },
})
