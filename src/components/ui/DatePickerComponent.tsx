/*
 * Shows a date as a field that works as a button, and mounts the date picker only while it is
 * open. The open state is all that the component keeps: a picked date goes to `onChange`, and the
 * field shows it only once the parent passes it back as `value`. Dates for the picker pass through
 * `toPickerDate`, while the field shows `value` as given.
 */
import Calendar from 'lucide/dist/esm/icons/calendar.mjs'
import { useState, type ReactNode } from 'react'
import { DatePicker } from '../../platform/datePicker'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'
import type { FocusTarget } from '../../shared/components/buttons/Touchable'
import { scale } from '../../shared/screen'
import { ink } from '../../shared/theme'
import { readDate } from '../../utils/dates'
import { useSideSpace } from './FieldColumn'
import { FieldShell } from './FieldShell'
import { Text } from './Text'

type Props = {
  title?: string
  value?: string
  placeholder?: string
  /** "DD/MM/YYYY" */
  selectedDate?: string
  /** "YYYY-MM-DD" */
  minDate?: string
  maxDate?: string
  /** Receives "DD/MM/YYYY". */
  onChange?: (date: string) => void
  left?: ReactNode
  hasError?: boolean
  errorMessage?: string
  /** In place of both: what is wrong. */
  error?: string
  disabled?: boolean
  ref?: FocusTarget
}

/** As the date picker takes it; what is no date sets no limit. */
const toPickerDate = (text?: string) => readDate(text)?.result.format('DD/MM/YYYY') ?? ''

/**
 * `error` alone is enough to mark the field and give its text, but an explicit `hasError` or
 * `errorMessage` wins. An empty `error` becomes undefined, so that the default text of
 * `FieldShell` applies if `hasError` is set by itself.
 */
export function DatePickerComponent({
  title = '',
  value,
  placeholder = '',
  selectedDate = value,
  minDate,
  maxDate,
  onChange,
  left,
  error,
  hasError = !!error,
  errorMessage = error || undefined,
  disabled,
  ref,
}: Props) {
  // Becomes 0 inside a `FieldColumn`, whose own padding would otherwise be doubled.
  const paddingHorizontal = useSideSpace(scale(20))
  const [isOpen, setOpen] = useState(false)
  // A `selectedDate` that cannot be read turns into an empty string, so the picker gets `minDate`
  // as its value instead; if that is missing too, the value stays empty.
  return (
    <>
      <FieldShell
        title={title}
        value={value}
        hasError={hasError}
        errorMessage={errorMessage}
        isGrey={disabled}
        disabled={disabled}
        onPress={() => setOpen(true)}
        ref={ref}
        style={{ paddingHorizontal }}
      >
        {left}
        <Text header style={{ flex: 1, color: value && !disabled ? AppColors.black : ink.muted }}>
          {value || placeholder}
        </Text>
        <Icon of={Calendar} size={scale(18)} color={AppColors.outlineBlue} />
      </FieldShell>
      {isOpen && (
        <DatePicker
          value={toPickerDate(selectedDate) || toPickerDate(minDate)}
          minimum={toPickerDate(minDate)}
          maximum={toPickerDate(maxDate)}
          onPick={(date) => {
            // The parent hears of the date before the picker closes; cancelling closes it without
            // calling `onChange`.
            onChange?.(date)
            setOpen(false)
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  )
}
