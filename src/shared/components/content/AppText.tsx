import type { TextProps } from 'react-native'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { BaseText, type Align } from './BaseText'
import { SPACING, takeStyle, type Short } from './spacing'

const SHORT = {
  ...SPACING,
  color: 'color',
  fontSize: 'fontSize',
  fontWeight: 'fontWeight',
  lineHeight: 'lineHeight',
} as const

export type AppTextProps = TextProps &
  Short<typeof SHORT> & {
    bold?: boolean
    /** Wins over `bold`. */
    regular?: boolean
    /** Size 22 */
    header?: boolean
    /** Size 16 */
    caption?: boolean
    /** Size 12 */
    small?: boolean
    /** "left" is where a line begins: the right-hand side in Arabic. A `style` cannot set it. */
    textAlign?: Align
  }

export function AppText(props: AppTextProps) {
  const [given, own] = takeStyle(SHORT, props)
  const { bold, regular, header, caption, small, textAlign = 'left', style, ...rest } = own
  return (
    <BaseText
      allowFontScaling={false}
      {...rest}
      align={textAlign}
      style={[
        { color: AppColors.black, fontFamily: bold && !regular ? GetBoldFont() : GetRegularFont() },
        (rest.numberOfLines ?? 1) > 1 && { lineHeight: 25 },
        header && { fontSize: 22 },
        caption && { fontSize: 16 },
        small && { fontSize: 12 },
        given,
        style,
      ]}
    />
  )
}
