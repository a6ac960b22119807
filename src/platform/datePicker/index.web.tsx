import { useState } from 'react'
import { Calendar } from '../../shared/components/Calendar'
import { dayText } from '../../utils/dates'
import { DateSheet } from './DateSheet'
import { rangeOf } from './rangeOf'
import type { DatePickerProps } from './types'

export function DatePicker({ onPick, onCancel, ...limits }: DatePickerProps) {
  const { first, last, start } = rangeOf(limits)
  const [selected, setSelected] = useState(start)
  return (
    <DateSheet onConfirm={() => onPick(dayText(selected))} onCancel={onCancel}>
      <Calendar selected={selected} first={first} last={last} onSelect={setSelected} />
    </DateSheet>
  )
}
