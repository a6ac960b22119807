import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import { useState, type ReactNode } from 'react'
import { Keyboard } from 'react-native'
import { AppColors } from '../../shared/colors'
import { Icon } from '../../shared/components/Icon'
import { scale } from '../../shared/screen'
import { ink } from '../../shared/theme'
import { FieldShell } from './FieldShell'
import { Text } from './Text'
import { VQBottomSheet, type PickerItem, type VQBottomSheetProps } from './VQBottomSheet'

type Props<Row> = Omit<VQBottomSheetProps<Row>, 'visible' | 'onClose'> & {
  /** What the screen shows of the chosen row. */
  value?: string | null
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
}

/** A field that opens a list. Its side space comes from the screen. */
export function ListPicker<Row extends PickerItem>({
  title = '',
  value,
  placeholder = '',
  listTitle = '',
  left,
  downIcon,
  disabled,
  readonly,
  hasError,
  errorMessage,
  ...list
}: Props<Row>) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <FieldShell
        title={title}
        value={value ?? undefined}
        isGrey={readonly}
        hasError={hasError}
        errorMessage={errorMessage}
        disabled={disabled}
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
        {...list}
        visible={isOpen}
        onClose={() => setOpen(false)}
        title={placeholder || listTitle}
      />
    </>
  )
}
