import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { GetBoldFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { ScreenWidth } from '../../screen'
import { AppText } from '../content/AppText'
import { Spinner } from '../motion/Spinner'
import { Touchable } from './Touchable'

export type VQButtonProps = {
  title?: string
  type?: 'solid' | 'outline' | 'clear'
  onPress?: () => void
  disabled?: boolean
  /** Drawn before the label. */
  icon?: ReactNode
  /** Shows that work is under way and takes no further tap. */
  loading?: boolean
  width?: ViewStyle['width']
  shadow?: boolean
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
  width = ScreenWidth * 0.68,
  shadow,
  mainStyle,
  style,
  titleStyle,
}: VQButtonProps) {
  const color = type === 'solid' || disabled ? AppColors.white : AppColors.outlineBlue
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
          style,
          disabled && styles.disabled,
        ]}
      >
        {loading ? <Spinner aria-hidden size="small" color={color} /> : icon}
        {!!title && (
          <AppText
            numberOfLines={2}
            textAlign="center"
            style={[styles.title, { color }, titleStyle, { fontFamily: GetBoldFont() }, styles.gap]}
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
  solid: { backgroundColor: AppColors.appBlue },
  plain: { backgroundColor: 'transparent', borderColor: AppColors.outlineBlue },
  outline: { borderWidth: 1 },
  disabled: { backgroundColor: AppColors.disabledGray },
  title: { fontSize: 16, lineHeight: 20, flexShrink: 1 },
  gap: { marginHorizontal: 10 },
})
