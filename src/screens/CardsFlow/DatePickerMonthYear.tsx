import dayjs from 'dayjs'
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs'
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { ink, radius, space } from '../../shared/theme'
import { formatDate, jordanNow } from '../../utils/dates'

const LAST = dayjs('2050-07-01')

type Props = {
  visible: boolean
  onClose: () => void
  /** "MM/YYYY". An empty text stands for the current month. */
  selected: string
  /** Called with the selected month when the button is pressed. */
  onButtonPress: (month: string) => void
}

/** Pop-up to pick a month. */
export function DatePickerMonthYear({ visible, onClose, selected, onButtonPress }: Props) {
  const [month, year] = selected.split('/').map(Number)
  const given = month && year ? dayjs(new Date(year, month - 1)) : jordanNow().startOf('month')
  const [marked, setMarked] = useState(given)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setMarked(given)
  }
  const move = (years: number) => () => setMarked(marked.add(years, 'year'))
  const [before, after] = isRTL() ? [ChevronRight, ChevronLeft] : [ChevronLeft, ChevronRight]
  return (
    <ModalCard
      visible={visible}
      onClose={onClose}
      label={t('CreditCards.Period')}
      style={styles.card}
    >
      <View style={styles.year}>
        <IconButton of={before} label={String(marked.year() - 1)} onPress={move(-1)} />
        <AppText bold size="heading">
          {String(marked.year())}
        </AppText>
        <IconButton of={after} label={String(marked.year() + 1)} onPress={move(1)} />
      </View>
      <View style={styles.months}>
        {Array.from({ length: 12 }, (_, index) => {
          const isMarked = index === marked.month()
          const day = new Date(marked.year(), index)
          return (
            <Touchable
              key={index}
              isOn={isMarked}
              disabled={LAST.isBefore(day)}
              onPress={() => setMarked(dayjs(day))}
              style={[styles.month, isMarked && styles.marked]}
            >
              <AppText
                bold={isMarked}
                textAlign="center"
                color={isMarked ? AppColors.white : ink.strong}
              >
                {formatDate(day, { month: 'short' })}
              </AppText>
            </Touchable>
          )
        })}
      </View>
      <VQButton
        type="solid"
        width="100%"
        title={t('General.confirm')}
        onPress={() => onButtonPress(marked.locale('en').format('MM/YYYY'))}
      />
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  // Arabic names of months need the space.
  card: { paddingHorizontal: space.l },
  year: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  months: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: space.l },
  month: {
    width: '33.33%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
  },
  marked: { backgroundColor: ink.strong },
})
