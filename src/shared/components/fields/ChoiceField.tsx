import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { useLook } from '../../look'
import { ink, smooth, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ChoiceMark } from '../choices/ChoiceMark'
import { FieldMessage } from './FieldMessage'
import { Touchable, type FocusTarget } from '../buttons/Touchable'

type Props<Value> = {
  /** The question. */
  title?: string
  options: readonly {
    value: Value
    text: string
    description?: string
    /** The colour of the mark, for options that are colours. */
    color?: string
  }[]
  value?: Value | null
  onChange?: (value: Value) => void
  error?: string
  editable?: boolean
  /** Shows two or three short options in one row. */
  isRow?: boolean
  ref?: FocusTarget
}

/** Radio buttons for a few options. */
export function ChoiceField<Value extends string | number | boolean>({
  title,
  options,
  value,
  onChange,
  error,
  editable = true,
  isRow,
  ref,
}: Props<Value>) {
  const isFilled = useLook() === 'filled'
  const focused = Math.max(
    0,
    options.findIndex((option) => option.value === value),
  )
  return (
    <View>
      {!!title && (
        <AppText
          size={isFilled ? 'text' : 'label'}
          color={isFilled ? ink.text : ink.soft}
          mb={isFilled ? space.m : space.s}
        >
          {title}
        </AppText>
      )}
      <View role="radiogroup" aria-label={title} style={[styles.options, isRow && styles.row]}>
        {options.map((option, index) => {
          const isChosen = option.value === value
          return (
            <Touchable
              key={String(option.value)}
              ref={index === focused ? ref : undefined}
              role="radio"
              aria-checked={isChosen}
              tabIndex={index === focused ? 0 : -1}
              disabled={!editable}
              onPress={() => onChange?.(option.value)}
              style={[
                styles.option,
                isFilled && styles.filled,
                isRow && styles.beside,
                isChosen && !isFilled && styles.chosen,
                !!error && styles.wrong,
                !editable && styles.fixed,
              ]}
            >
              <ChoiceMark isChosen={isChosen} isGrey={!editable} color={option.color} />
              <View style={isRow ? styles.few : styles.texts}>
                <AppText size="label" color={ink.strong}>
                  {option.text}
                </AppText>
                {!!option.description && (
                  <AppText size="note" color={ink.soft}>
                    {option.description}
                  </AppText>
                )}
              </View>
            </Touchable>
          )
        })}
      </View>
      {error !== undefined && <FieldMessage text={error} isError />}
    </View>
  )
}

const styles = StyleSheet.create({
  options: { gap: space.s },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // Grows with its text, so that the text stays on one line.
  beside: { flexGrow: 1, flexShrink: 1, gap: space.s, paddingHorizontal: space.m },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderWidth: 1.4,
    borderColor: AppColors.borderGray,
    ...smooth(10),
  },
  filled: { borderColor: ink.fill, backgroundColor: ink.fill, ...smooth(6) },
  chosen: { borderColor: AppColors.outlineBlue, backgroundColor: '#F7FBFF' },
  wrong: { borderColor: AppColors.errorRed },
  fixed: { opacity: 0.6 },
  texts: { flex: 1 },
  few: { flexShrink: 1 },
})
