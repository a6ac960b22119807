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
      <View style={styles.start}>
        {icon ? (
          <View style={styles.ground}>
            <Icon
              of={icon}
              size={20}
              color={isFinal ? AppColors.errorRed : AppColors.outlineBlue}
            />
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
      </View>
      {right ? <View style={styles.right}>{right}</View> : onPress && <ForwardIcon />}
    </>
  )
  const row = [styles.row, !!right && styles.wraps, disabled && styles.disabled, style]
  if (!onPress) return <View style={row}>{content}</View>
  return (
    <Touchable onPress={onPress} disabled={disabled} style={row}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.m,
    rowGap: space.xs,
    paddingVertical: space.s,
  },
  disabled: { opacity: 0.4 },
  // A value that leaves less room than `flexBasis` to the title moves to the next line.
  wraps: { flexWrap: 'wrap', alignContent: 'center' },
  start: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 150,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  ground: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.tint,
  },
  texts: { flex: 1 },
  right: { flexShrink: 1, maxWidth: '100%', marginStart: 'auto', alignItems: 'flex-end' },
})
