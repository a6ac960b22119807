import { useState } from 'react'
import { Calendar } from '../../shared/components/popups/Calendar'
import { dayText } from '../../utils/dates'
import { dayRange } from '../../utils/dayRange'
import { DateSheet } from './DateSheet'
import { FIRST_DAY, LAST_DAY, type DatePickerProps } from './types'

export function DatePicker({ value, minimum, maximum, onPick, onCancel }: DatePickerProps) {
  const { first, last, start } = dayRange(value, minimum || FIRST_DAY, maximum || LAST_DAY)
  const [selected, setSelected] = useState(start)
  return (
    <DateSheet onConfirm={() => onPick(dayText(selected))} onCancel={onCancel}>
      <Calendar selected={selected} first={first} last={last} onSelect={setSelected} />
    </DateSheet>
  )
}
