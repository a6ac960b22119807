import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { AppColors } from '../../shared/colors'
import { BaseText } from '../../shared/components/content/BaseText'
import { scale } from '../../shared/screen'
import { ink } from '../../shared/theme'
import { GetBoldFont, GetRegularFont } from '../../utils/fonts'

const size = (fontSize: number, lineHeight: number): TextStyle => ({
  fontSize: scale(fontSize),
  lineHeight: scale(lineHeight),
})

// Later ones win over earlier ones.
const FLAGS = {
  white: { color: AppColors.white },
  red: { color: AppColors.errorRed },
  black: { color: ink.text },
  /** 24 */
  large: size(24, 28),
  /** 20 */
  small: size(20, 26),
  /** 18 */
  medium: size(18, 20),
  /** 14 */
  header: size(14, 18),
  /** 12, grey */
  description: { ...size(12, 14), color: ink.muted },
  /** 16 */
  caption: size(16, 20),
  grey: { color: ink.muted },
} satisfies Record<string, TextStyle>

type Flag = keyof typeof FLAGS

type Props = { [F in Flag]?: boolean } & {
  /** Only by itself: beside another flag the text is regular. */
  bold?: boolean
  style?: StyleProp<TextStyle>
  /** Left-aligned in Arabic too. */
  TextAlignValue?: boolean
  children?: ReactNode
}

export function Text({ bold, style, TextAlignValue, children, ...flags }: Props) {
  const set = (Object.keys(FLAGS) as Flag[]).filter((flag) => flags[flag])
  const fontFamily = bold && !set.length ? GetBoldFont() : GetRegularFont()
  return (
    <BaseText
      align={TextAlignValue ? 'ltr' : 'left'}
      style={[
        { fontFamily, color: ink.text, ...size(12, 14) },
        set.map((flag) => FLAGS[flag]),
        style,
      ]}
    >
      {children}
    </BaseText>
  )
}
