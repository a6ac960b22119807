import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { Touchable } from '../../shared/components/Touchable'
import { scale, ScreenWidth } from '../../shared/screen'
import { ink, smooth } from '../../shared/theme'
import { GetBoldFont } from '../../utils/fonts'
import { Text } from './Text'

type Props = {
  title: string
  onPress?: () => void
  disabled?: boolean
  /** "blue" is the second choice under a main button. */
  colorTxt?: 'blue' | 'WhiteBackGround'
}

export function FlatButton({ title, onPress, disabled, colorTxt }: Props) {
  return (
    <Touchable
      onPress={() => onPress?.()}
      disabled={disabled}
      pressedOpacity={0.9}
      style={[
        styles.button,
        colorTxt === 'blue' && styles.blue,
        colorTxt === 'WhiteBackGround' && styles.white,
        disabled && styles.disabled,
      ]}
    >
      <Text
        header
        white={!colorTxt}
        style={[
          { fontFamily: GetBoldFont() },
          colorTxt === 'WhiteBackGround' && { color: AppColors.appBlue },
        ]}
      >
        {title}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: ScreenWidth * 0.92,
    maxWidth: '100%',
    height: scale(48),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.appBlue,
    ...smooth(15),
  },
  blue: { backgroundColor: 'transparent', borderWidth: 1, borderColor: AppColors.white },
  white: { backgroundColor: AppColors.white, borderWidth: 1, borderColor: ink.lightBlueLine },
  disabled: { backgroundColor: AppColors.disabledGray },
})
