import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'
import { CheckMark } from './CheckMark'
import { FieldMessage } from '../fields/FieldMessage'
import { Touchable, type FocusTarget } from '../buttons/Touchable'

type Props = {
  value?: boolean
  onChange?: (value: boolean) => void
  /** Its text, which may hold a `TextLink`. */
  title?: ReactNode
  /** Opens the terms that the title names. Without it a tap on the title toggles the box. */
  onTitlePress?: () => void
  /** The box's name for screen readers where the title is no plain text. */
  label?: string
  error?: string
  ref?: FocusTarget
  containerStyle?: StyleProp<ViewStyle>
}

export function CheckBox({
  value = false,
  onChange,
  title,
  onTitlePress,
  label = typeof title === 'string' ? title : undefined,
  error,
  ref,
  containerStyle,
}: Props) {
  const row = (
    <View style={[styles.row, !!error && styles.close, containerStyle, styles.top]}>
      <Touchable
        ref={ref}
        role="checkbox"
        aria-checked={value}
        label={label}
        hitSlop={10}
        onPress={() => onChange?.(!value)}
      >
        <CheckMark isTicked={value} isWrong={!!error} />
      </Touchable>
      {!!title && (
        <AppText
          mh={10}
          style={styles.title}
          onPress={onTitlePress ?? (() => onChange?.(!value))}
          {...(onTitlePress && { bold: true, color: AppColors.outlineBlue })}
          role={onTitlePress ? 'link' : undefined}
        >
          {title}
        </AppText>
      )}
    </View>
  )
  if (!error) return row
  return (
    <View>
      {row}
      <FieldMessage text={error} isError />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  top: { paddingTop: 5 },
  close: { marginBottom: 0 },
  title: { flexShrink: 1 },
})
