import { useState } from 'react'
import { Calendar } from './Calendar'
import { DateSheet } from './DateSheet'
import { rangeOf, toText } from './dates'
import type { DatePickerProps } from './types'

export function DatePicker({ onPick, onCancel, ...limits }: DatePickerProps) {
  const { first, last, start } = rangeOf(limits)
  const [selected, setSelected] = useState(start)
  return (
    <DateSheet onConfirm={() => onPick(toText(selected))} onCancel={onCancel}>
      <Calendar selected={selected} first={first} last={last} onSelect={setSelected} />
    </DateSheet>
  )
}
