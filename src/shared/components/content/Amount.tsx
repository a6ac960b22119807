import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { dinars, figure, shortDinars, type Fils } from '../../../utils/amounts'
import { numbersToStarsReplaceRegEx } from '../../../utils/inputRules'
import { ink } from '../../theme'
import { textSizes } from '../../textSizes'
import { AppText, type AppTextProps } from './AppText'
import { useFit } from './useFit'

type Props = Omit<AppTextProps, 'children'> & {
  fils: Fils
  isLoading?: boolean
  /** Shows stars in place of the digits. */
  isHidden?: boolean
  /** Leaves out zeros at the end: "12.5". */
  isShort?: boolean
  /** Shown instead of the exact amount, such as a rounded one. */
  short?: string
}

/** An amount of money, with its currency half as large. It shrinks to fit one line. */
export function Amount({
  fils,
  isLoading,
  isHidden,
  isShort,
  short = isShort ? shortDinars(fils) : dinars(fils),
  size: name = 'display',
  color = ink.strong,
  style,
  ...props
}: Props) {
  const text = isHidden ? numbersToStarsReplaceRegEx(((fils || 0) / 1000).toFixed(3)) : short
  const { fontSize, lineHeight } = textSizes[name]
  const { fontSize: size, scale, fit } = useFit(text, fontSize)
  const unit = (
    <AppText bold color={color} style={{ fontSize: Math.max(12 * scale, size / 2), lineHeight }}>
      {t('currency').trim()}
    </AppText>
  )
  if (isHidden)
    return (
      <View aria-hidden style={styles.hidden}>
        <View style={styles.figure}>
          {text.match(/\*+|\./g)?.map((part, index) => (
            // Fonts draw an asterisk near the top of the line; lowering it centres it.
            <AppText
              key={index}
              bold
              color={color}
              style={{ fontSize: size, lineHeight, top: part.startsWith('*') ? size / 5 : 0 }}
            >
              {part}
            </AppText>
          ))}
        </View>
        <AppText style={{ fontSize: size }}> </AppText>
        {unit}
      </View>
    )
  if (isLoading)
    return (
      <AppText color={color} style={{ lineHeight }}>
        {t('General.Loading')}
      </AppText>
    )
  return (
    <AppText
      bold
      numberOfLines={1}
      {...props}
      {...fit}
      color={color}
      style={[style, { fontSize: size, lineHeight }]}
    >
      {figure(text)} {unit}
    </AppText>
  )
}

const styles = StyleSheet.create({
  hidden: { flexDirection: 'row', alignItems: 'baseline' },
  // Digits run from left to right in Arabic too.
  figure: { flexDirection: 'row', direction: 'ltr' },
})
