/*
 * Sets up `VQButton` as a solid button of 92% of the screen's width, 345 on a screen of 375. The
 * type, width and styles come after the spread props, so they take precedence over them.
 */
import { StyleSheet } from 'react-native'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { scale, ScreenWidth } from '../../shared/screen'
import { ink } from '../../shared/theme'

type Props = {
  title: string
  onPress?: () => void
  disabled?: boolean
  /** "blue" is the second choice under a main button. */
  colorTxt?: 'blue' | 'WhiteBackGround'
}

/** The wide button of the newer screens. */
export const FlatButton = ({ colorTxt, ...button }: Props) => (
  <VQButton
    {...button}
    type="solid"
    width={ScreenWidth * 0.92}
    style={[
      styles.body,
      colorTxt === 'blue' && styles.blue,
      colorTxt === 'WhiteBackGround' && styles.white,
    ]}
    titleStyle={[styles.title, colorTxt === 'WhiteBackGround' && styles.blueTitle]}
  />
)

/**
 * `blue` and `white` follow `body` in the style list and add to its height. Only the white variant
 * recolours its title; the blue one keeps the title colour that `VQButton` gives it.
 */
const styles = StyleSheet.create({
  body: { height: scale(48) },
  blue: { backgroundColor: 'transparent', borderWidth: 1, borderColor: AppColors.white },
  white: { backgroundColor: AppColors.white, borderWidth: 1, borderColor: ink.lightBlueLine },
  title: { fontSize: scale(14) },
  blueTitle: { color: AppColors.appBlue },
})
