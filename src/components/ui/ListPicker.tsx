import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import { useState, type ReactNode } from 'react'
import { Keyboard } from 'react-native'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/content/Icon'
import type { FocusTarget } from '../../shared/components/buttons/Touchable'
import { scale } from '../../shared/screen'
import { ink } from '../../shared/theme'
import { FieldShell } from './FieldShell'
import { Text } from './Text'
import { labelOf, VQBottomSheet, type PickerItem, type VQBottomSheetProps } from './VQBottomSheet'

type Props<Row> = Omit<VQBottomSheetProps<Row>, 'visible' | 'onClose'> & {
  /** What the screen shows of the chosen row, or the row itself, as forms hold it. */
  value?: string | Row | null
  /** In place of `onSelect`. */
  onChange?: (row: Row) => void
  placeholder?: string
  /** The heading of the list where there is no placeholder. */
  listTitle?: string
  left?: ReactNode
  /** Hides the arrow. */
  downIcon?: boolean
  disabled?: boolean
  /** Grey, but it still opens. */
  readonly?: boolean
  hasError?: boolean
  errorMessage?: string
  /** In place of both: what is wrong. */
  error?: string
  ref?: FocusTarget
}

/** A field that opens a list. Its side space comes from the screen. */
export function ListPicker<Row extends PickerItem>({
  title = '',
  value: given,
  onChange,
  placeholder = '',
  listTitle = '',
  left,
  downIcon,
  disabled,
  readonly,
  error,
  hasError = !!error,
  errorMessage = error || undefined,
  ref,
  ...list
}: Props<Row>) {
  const [isOpen, setOpen] = useState(false)
  const isRow = typeof given === 'object' && given !== null
  const value = isRow ? labelOf(given) : given
  return (
    <>
      <FieldShell
        title={title}
        value={value ?? undefined}
        isGrey={readonly}
        hasError={hasError}
        errorMessage={errorMessage}
        disabled={disabled}
        ref={ref}
        onPress={() => {
          Keyboard.dismiss()
          setOpen(true)
        }}
      >
        {left}
        <Text header style={{ flex: 1, color: value && !readonly ? AppColors.black : ink.muted }}>
          {value || placeholder}
        </Text>
        {!downIcon && <Icon of={ChevronDown} size={scale(18)} color={AppColors.outlineBlue} />}
      </FieldShell>
      <VQBottomSheet
        selectedItem={isRow ? given : undefined}
        onSelect={onChange}
        {...list}
        visible={isOpen}
        onClose={() => setOpen(false)}
        title={placeholder || listTitle}
      />
    </>
  )
}
