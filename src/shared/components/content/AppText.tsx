import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'
import { isRTL } from '../../../i18n'
import { doubleTaps } from '../../../platform/doubleTaps'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { textSizes, type TextSize } from '../../textSizes'
import { SPACING, takeStyle, type Short } from './spacing'

const SHORT = { ...SPACING, color: 'color' } as const
const ALIGN = { left: 'start', right: 'end', center: 'center' } as const

const ARABIC = /[\u0600-\u06FF]/
/** Matches a text whose first letter is Latin. */
const LATIN_FIRST = /^[^A-Za-z\u0600-\u06FF]*[A-Za-z]/
const RIGHT_TO_LEFT_MARK = '\u200F'
// A smaller line height cuts the dots below Arabic letters, which turns them into other letters.
const ARABIC_LINE = 1.55

const isHeavy = (weight: TextStyle['fontWeight']) => weight === 'bold' || Number(weight) >= 600

export type AppTextProps = TextProps &
  Short<typeof SHORT> & {
    /** "text" by default. */
    size?: TextSize
    /** The larger sizes are bold by default. */
    bold?: boolean
    /** "left" means the start of the line: the right-hand side in Arabic. A `style` cannot set it. */
    textAlign?: keyof typeof ALIGN
  }

/** Every text of the client. */
export function AppText(props: AppTextProps) {
  const [given, own] = takeStyle(SHORT, props)
  const { size = 'text', bold, textAlign = 'left', style, ...rest } = own
  const { isBold, ...measures } = textSizes[size]
  const fontFamily = (bold ?? isBold) ? GetBoldFont() : GetRegularFont()
  const styles: TextProps['style'] = [
    { color: AppColors.black, fontFamily, ...measures },
    given,
    style,
  ]
  const { fontWeight, ...flat } = StyleSheet.flatten(styles) ?? {}
  // Each weight is a separate font. With `fontWeight` the system would thicken the regular one instead.
  if (isHeavy(fontWeight) && flat.fontFamily === GetRegularFont()) flat.fontFamily = GetBoldFont()
  // Phones break a word that is too long for its line, such as a web address. Browsers would widen the text.
  if (Platform.OS === 'web' && (flat.flex || flat.flexShrink))
    Object.assign(flat, { wordWrap: 'anywhere' })
  flat.textAlign = ALIGN[textAlign]

  // An Arabic sentence stays right to left even if it begins with a Latin name. Numbers keep their own order.
  const text = [rest.children].flat().filter((child) => typeof child === 'string')
  const isArabic = isRTL() && ARABIC.test(text.join(''))
  // Android ignores `writingDirection`, and takes the direction from the first letter.
  const needsMark = isArabic && Platform.OS === 'android' && LATIN_FIRST.test(text.join(''))
  const attribute = isArabic && Platform.OS === 'web' ? { dir: 'rtl' } : undefined
  if (isArabic) {
    flat.writingDirection = 'rtl'
    const least = Math.ceil((flat.fontSize ?? 14) * ARABIC_LINE)
    flat.lineHeight = Math.max(flat.lineHeight ?? 0, least)
  }
  // Screen readers in the browser find a page's main heading by its level.
  const level = rest.role === 'heading' ? { 'aria-level': 1 } : undefined
  // In browsers a mark would enlarge the link's touch target.
  const link = Platform.OS !== 'web' && rest.onPress ? doubleTaps.mark(0) : undefined

  // Pages are laid out for these sizes; the phone's own text size would break them.
  return (
    <Text allowFontScaling={false} {...link} {...rest} {...attribute} {...level} style={flat}>
      {needsMark ? (
        <>
          {RIGHT_TO_LEFT_MARK}
          {rest.children}
        </>
      ) : (
        rest.children
      )}
    </Text>
  )
}
