import type { TextProps } from 'react-native'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { textSizes, type TextSize } from '../../textSizes'
import { BaseText, type Align } from './BaseText'
import { SPACING, takeStyle, type Short } from './spacing'

const SHORT = { ...SPACING, color: 'color' } as const

export type AppTextProps = TextProps &
  Short<typeof SHORT> & {
    /** "text" by default. */
    size?: TextSize
    /** The larger sizes are bold by default. */
    bold?: boolean
    /** "left" means the start of the line: the right-hand side in Arabic. A `style` cannot set it. */
    textAlign?: Align
  }

export function AppText(props: AppTextProps) {
  const [given, own] = takeStyle(SHORT, props)
  const { size = 'text', bold, textAlign = 'left', style, ...rest } = own
  const { isBold, ...measures } = textSizes[size]
  const fontFamily = (bold ?? isBold) ? GetBoldFont() : GetRegularFont()
  return (
    <BaseText
      {...rest}
      align={textAlign}
      style={[{ color: AppColors.black, fontFamily }, measures, given, style]}
    />
  )
}
