import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { Icon } from '../../shared/components/content/Icon'
import { Sheet } from '../../shared/components/popups/Sheet'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, radius, space } from '../../shared/theme'

type Props<Value> = {
  /** What the period applies to, for screen readers and as the sheet's title. */
  label: string
  options: readonly { value: Value; text: string }[]
  value: Value
  onChange: (value: Value) => void
}

/** Button with the selected period, which opens a sheet to pick another one. */
export function PeriodChoice<Value extends string>({
  label,
  options,
  value,
  onChange,
}: Props<Value>) {
  const [isOpen, setOpen] = useState(false)
  const text = options.find((option) => option.value === value)?.text
  return (
    <>
      <Touchable label={`${label}, ${text}`} onPress={() => setOpen(true)} style={styles.chosen}>
        <AppText size="note" color={AppColors.outlineBlue}>
          {text}
        </AppText>
        <Icon of={ChevronDown} size={16} color={AppColors.outlineBlue} />
      </Touchable>
      <Sheet visible={isOpen} onClose={() => setOpen(false)} title={label}>
        <ChoiceField
          options={options}
          value={value}
          onChange={(next) => {
            setOpen(false)
            onChange(next)
          }}
        />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  chosen: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: ink.tint,
  },
})
