/*
 * Asks a question with two options side by side and reports the pressed one as "first" or
 * "second". The choice is kept in local state, so a press shows at once, and a changed
 * `isSelected` from the parent replaces it during rendering. The labels are for display only and
 * are not reported.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChoiceMark } from '../../shared/components/choices/ChoiceMark'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { scale, scaleWidth } from '../../shared/screen'
import { ink, smooth } from '../../shared/theme'
import { useSideSpace } from './FieldColumn'
import { Text } from './Text'

type Choice = 'first' | 'second'

type Props = {
  /** The question. */
  title: string
  value1: string
  value2: string
  /** Anything else than "first" and "second" leaves both open. */
  isSelected?: string
  setSelectedValue?: (choice: Choice) => void
  /** In place of both, as forms call them. */
  value?: string
  onChange?: (choice: Choice) => void
  readonly?: boolean
  /** "IDInformation" narrows the space at the sides. */
  screenname?: string
}

/**
 * `isSelected` and `setSelectedValue` win over `value` and `onChange` when both are passed.
 */
export function RadioButton({
  title,
  value1,
  value2,
  value,
  isSelected = value,
  onChange,
  setSelectedValue = onChange,
  readonly,
  screenname,
}: Props) {
  const paddingHorizontal = useSideSpace(scale(screenname === 'IDInformation' ? 2 : 16))
  const [choice, setChoice] = useState(isSelected)
  // The last `isSelected` seen, kept to tell a change by the parent from a press. If the parent
  // passes "first" and the holder presses "second", `given` is still "first", so the press stands
  // even if the parent never updates. When the parent later passes "second", both states take it.
  const [given, setGiven] = useState(isSelected)
  // Setting state while rendering makes React render again before it shows the old choice.
  // `setGiven` is what ends this: without it the condition would stay true and the rendering would
  // loop.
  if (isSelected !== given) {
    setGiven(isSelected)
    setChoice(isSelected)
  }

  const option = (value: Choice, label: string) => {
    const isChosen = choice === value
    // The chosen option is the one the Tab key reaches; while the choice is empty, the first
    // option takes that place, so the group stays reachable.
    return (
      <Touchable
        role="radio"
        aria-checked={isChosen}
        tabIndex={isChosen || (!choice && value === 'first') ? 0 : -1}
        disabled={readonly}
        onPress={() => {
          // The local choice changes even where no callback was passed. Pressing the chosen option
          // again still calls the callback.
          setChoice(value)
          setSelectedValue?.(value)
        }}
        style={styles.option}
      >
        <ChoiceMark isChosen={isChosen} isGrey={readonly} />
        <Text header grey={readonly} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    )
  }

  return (
    <View style={[styles.block, { paddingHorizontal }]}>
      <Text header grey={readonly}>
        {title}
      </Text>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {option('first', value1)}
        {option('second', value2)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginVertical: scale(10) },
  options: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: scale(-10),
  },
  option: {
    width: scaleWidth(150),
    height: scale(52),
    flexShrink: 1,
    marginTop: scale(12),
    marginHorizontal: 5,
    paddingHorizontal: scale(10),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: ink.fill,
    ...smooth(6),
  },
  label: { flex: 1, marginHorizontal: scale(10), fontSize: scale(13) },
})
