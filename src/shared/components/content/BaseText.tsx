import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'
import { isRTL } from '../../../i18n'
import { doubleTaps } from '../../../platform/doubleTaps'
import { GetBoldFont, GetRegularFont } from '../../../utils/fonts'

export type Align = 'left' | 'right' | 'center'

const ALIGN = { left: 'start', right: 'end', center: 'center' } as const
const ARABIC = /[\u0600-\u06FF]/
/** Matches a text whose first letter is Latin. */
const LATIN_FIRST = /^[^A-Za-z\u0600-\u06FF]*[A-Za-z]/
const RIGHT_TO_LEFT_MARK = '\u200F'

// A smaller line height cuts the dots below Arabic letters, which turns them into other letters.
const ARABIC_LINE = 1.55

const isHeavy = (weight: TextStyle['fontWeight']) => weight === 'bold' || Number(weight) >= 600

/** Draws every text. `AppText` and `Text` add their styles to it. */
export function BaseText({ align, style, ...props }: TextProps & { align: Align | 'ltr' }) {
  const { fontWeight, ...flat } = StyleSheet.flatten(style) ?? {}
  // Each weight is a separate font. With `fontWeight` the system would thicken the regular one instead.
  if (isHeavy(fontWeight) && (!flat.fontFamily || flat.fontFamily === GetRegularFont()))
    flat.fontFamily = GetBoldFont()

  // Phones break a word that is too long for its line, such as a web address. Browsers would widen the text.
  if (Platform.OS === 'web' && (flat.flex || flat.flexShrink))
    Object.assign(flat, { wordWrap: 'anywhere' })

  flat.textAlign = align === 'ltr' ? (isRTL() ? 'end' : 'start') : ALIGN[align]
  // An Arabic sentence stays right to left even if it begins with a Latin name. Numbers keep their own order.
  const text = [props.children].flat().filter((child) => typeof child === 'string')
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
  const level = props.role === 'heading' ? { 'aria-level': 1 } : undefined
  // In browsers a mark would enlarge the link's touch target.
  const link = Platform.OS !== 'web' && props.onPress ? doubleTaps.mark(0) : undefined
  // Pages are laid out for these sizes; the phone's own text size would break them.
  return (
    <Text allowFontScaling={false} {...link} {...props} {...attribute} {...level} style={flat}>
      {needsMark ? (
        <>
          {RIGHT_TO_LEFT_MARK}
          {props.children}
        </>
      ) : (
        props.children
      )}
    </Text>
  )
}
