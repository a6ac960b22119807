import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../shared/colors'
import { Touchable } from '../../shared/components/Touchable'
import { scale, scaleWidth } from '../../shared/screen'
import { ink, smooth } from '../../shared/theme'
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
  readonly?: boolean
  /** "IDInformation" narrows the space at the sides. */
  screenname?: string
}

export function RadioButton({
  title,
  value1,
  value2,
  isSelected,
  setSelectedValue,
  readonly,
  screenname,
}: Props) {
  const [choice, setChoice] = useState(isSelected)
  const [given, setGiven] = useState(isSelected)
  if (isSelected !== given) {
    setGiven(isSelected)
    setChoice(isSelected)
  }

  const option = (value: Choice, label: string) => {
    const isChosen = choice === value
    const color = isChosen && !readonly ? AppColors.outlineBlue : ink.muted
    return (
      <Touchable
        role="radio"
        aria-checked={isChosen}
        disabled={readonly}
        onPress={() => {
          setChoice(value)
          setSelectedValue?.(value)
        }}
        style={styles.option}
      >
        <View style={[styles.ring, { borderColor: color }]}>
          <View style={[styles.dot, { backgroundColor: isChosen ? color : AppColors.white }]} />
        </View>
        <Text header grey={readonly} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    )
  }

  return (
    <View style={[styles.block, screenname === 'IDInformation' && styles.narrow]}>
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
  block: { paddingHorizontal: scale(16), marginVertical: scale(10) },
  narrow: { paddingHorizontal: scale(2) },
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
  ring: {
    width: 20,
    height: 20,
    padding: 1,
    borderWidth: 2,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  dot: { width: 14, height: 14, borderRadius: 7 },
  label: { flex: 1, marginHorizontal: scale(10), fontSize: scale(13) },
})
