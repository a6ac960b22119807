import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
import { AppText } from '../content/AppText'
import { ForwardIcon, Icon, type Drawing } from '../content/Icon'
import { Touchable } from '../buttons/Touchable'

type Props = {
  title: string
  description?: string
  /** Shown on a light blue background before the texts. */
  icon?: Drawing
  /** Replaces `icon`, such as with a picture. */
  left?: ReactNode
  /** At the end of the row: a value, a switch. A row that opens something shows an arrow. */
  right?: ReactNode
  onPress?: () => void
  disabled?: boolean
  /** Marks an action that can't be undone. */
  isFinal?: boolean
  style?: StyleProp<ViewStyle>
}

/** A row of a menu or a list. */
export function ListItem({
  title,
  description,
  icon,
  left,
  right,
  onPress,
  disabled,
  isFinal,
  style,
}: Props) {
  const content = (
    <>
      {icon ? (
        <View style={styles.ground}>
          <Icon of={icon} size={20} color={isFinal ? AppColors.errorRed : AppColors.outlineBlue} />
        </View>
      ) : (
        left
      )}
      <View style={styles.texts}>
        <AppText size="label" color={isFinal ? AppColors.errorRed : ink.strong}>
          {title}
        </AppText>
        {!!description && (
          <AppText size="note" color={ink.soft}>
            {description}
          </AppText>
        )}
      </View>
      {right ? <View style={styles.right}>{right}</View> : onPress && <ForwardIcon />}
    </>
  )
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>
  return (
    <Touchable onPress={onPress} disabled={disabled} style={[styles.row, style]}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.s,
  },
  ground: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
  // Keeps room for a word or two of the title beside a long value.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: '40%', minWidth: '35%' },
  right: { flexShrink: 1, maxWidth: '60%', alignItems: 'flex-end' },
})
