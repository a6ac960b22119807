import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { GetBoldFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { useLook } from '../../look'
import { scale, ScreenWidth } from '../../screen'
import { edge, ink } from '../../theme'
import { AppText } from '../content/AppText'
import { Spinner } from '../motion/Spinner'
import { Touchable } from './Touchable'

type VQButtonProps = {
  title?: string
  type?: 'solid' | 'outline' | 'clear'
  onPress?: () => void
  disabled?: boolean
  /** Shown before the label. */
  icon?: ReactNode
  /** Shows a spinner and ignores taps. */
  loading?: boolean
  width?: ViewStyle['width']
  shadow?: boolean
  /** Adapts the colours to a picture or dark background. */
  isOnDark?: boolean
  mainStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

export function VQButton({
  title,
  type,
  onPress,
  disabled,
  icon,
  loading,
  width: given,
  shadow,
  isOnDark,
  mainStyle,
  style,
  titleStyle,
}: VQButtonProps) {
  const isFilled = useLook() === 'filled'
  const width = given ?? ScreenWidth * (isFilled ? 0.92 : 0.68)
  const isWhite = type === 'solid' || disabled || isOnDark
  const color = isWhite ? AppColors.white : isFilled ? AppColors.appBlue : AppColors.outlineBlue
  return (
    <View style={[styles.main, { width }, mainStyle]}>
      <Touchable
        onPress={onPress}
        disabled={disabled || loading}
        aria-busy={loading}
        pressedOpacity={0.8}
        style={[
          styles.body,
          shadow === true && (disabled ? styles.raisedGray : styles.raised),
          type === 'solid' ? styles.solid : styles.plain,
          type === 'outline' && styles.outline,
          isFilled && styles.low,
          isFilled && type === 'outline' && styles.pale,
          isOnDark && type === 'outline' && styles.onDark,
          style,
          disabled && styles.disabled,
        ]}
      >
        {loading ? <Spinner aria-hidden size="small" color={color} /> : icon}
        {!!title && (
          <AppText
            numberOfLines={2}
            textAlign="center"
            style={[
              styles.title,
              isFilled && styles.small,
              { color },
              titleStyle,
              { fontFamily: GetBoldFont() },
              styles.gap,
            ]}
          >
            {title}
          </AppText>
        )}
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  main: { alignSelf: 'center', maxWidth: '100%' },
  body: {
    height: 48,
    borderRadius: 15,
    borderCurve: 'continuous',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { boxShadow: '1px 3px 3px rgba(69, 161, 255, 0.6)', backgroundColor: AppColors.white },
  raisedGray: { boxShadow: '1px 3px 3px rgba(152, 152, 152, 0.6)' },
  solid: { backgroundColor: AppColors.appBlue, ...edge },
  plain: { backgroundColor: 'transparent', borderColor: AppColors.outlineBlue },
  outline: { borderWidth: 1 },
  low: { height: scale(48) },
  pale: { backgroundColor: AppColors.white, borderColor: ink.lightBlueLine },
  onDark: { backgroundColor: 'transparent', borderColor: AppColors.white },
  disabled: { backgroundColor: AppColors.disabledGray },
  title: { fontSize: 16, lineHeight: 20, flexShrink: 1 },
  small: { fontSize: scale(14) },
  gap: { marginHorizontal: 10 },
})
