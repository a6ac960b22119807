import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { dayText } from '../../../utils/dates'
import { dayRange } from '../../../utils/dayRange'
import { layers } from '../../theme'
import { Calendar } from './Calendar'
import { ModalCard } from './ModalCard'
import { VQButton } from '../buttons/VQButton'

type Props = {
  visible?: boolean
  /** What the day is for. */
  label?: string
  /** Hides the pop-up without an answer. */
  onClose?: () => void
  /** Dates in any of the server's formats; an empty one means today. */
  minimumDate?: string
  maximumDate?: string
  /** The day that is selected at first. */
  selected?: string
  buttonTitle?: string
  /** Receives the marked day as "DD/MM/YYYY". The parent hides the pop-up. */
  onButtonPress: (date: string) => void
}

export function DatePickerPopUp({
  visible = false,
  label,
  onClose,
  minimumDate = '17/02/1900',
  maximumDate = '17/02/2050',
  selected = '',
  buttonTitle = t('General.confirm'),
  onButtonPress,
}: Props) {
  // The marked day resets when the field gets another value.
  const [picked, setPicked] = useState<{ day: Date; before: string }>()
  const wanted = picked?.before === selected ? dayText(picked.day) : selected
  const { first, last, start: day } = dayRange(wanted, minimumDate, maximumDate)

  return (
    <ModalCard
      visible={visible}
      onClose={onClose}
      label={label || t('General.SelectOption')}
      layer={layers.sheet}
      style={styles.card}
    >
      <Calendar
        selected={day}
        first={first}
        last={last}
        onSelect={(next) => setPicked({ day: next, before: selected })}
      />
      <View style={styles.button}>
        <VQButton type="solid" title={buttonTitle} onPress={() => onButtonPress(dayText(day))} />
      </View>
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  card: { width: '94%', maxWidth: 450, paddingHorizontal: 24, borderRadius: 32 },
  button: { marginTop: 10 },
})
