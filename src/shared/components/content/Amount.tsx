import { StyleSheet } from 'react-native'
import { t } from '../../../i18n'
import { dinars, figure, type Fils } from '../../../utils/amounts'
import { numbersToStarsReplaceRegEx } from '../../../utils/inputRules'
import { ink } from '../../theme'
import { textSizes } from '../../textSizes'
import { AppText, type AppTextProps } from './AppText'
import { useFit } from './useFit'

type Props = Omit<AppTextProps, 'children'> & {
  fils: Fils
  /** Shows stars in place of the digits. */
  isHidden?: boolean
  currency?: string
  /** Shown in place of the whole amount, such as a rounded one. */
  short?: string
}

/** Money: the figure large, its currency half as large. It keeps to one line and shrinks to fit. */
export function Amount({
  fils,
  isHidden,
  currency = t('currency').trim(),
  short = dinars(fils),
  size: name = 'display',
  color = ink.strong,
  style,
  ...props
}: Props) {
  const text = isHidden ? numbersToStarsReplaceRegEx(((fils || 0) / 1000).toFixed(3)) : short
  const { scale, fit } = useFit(text)
  const { fontSize, lineHeight } = textSizes[name]
  // Rounded down, so that the last letter is not cut.
  const size = Math.floor(fontSize * scale * 10) / 10
  return (
    <AppText
      bold
      numberOfLines={1}
      {...props}
      {...fit}
      color={color}
      style={[style, { fontSize: size, lineHeight }]}
    >
      {isHidden
        ? figure(text)
            .split(/(\*+)/)
            .map((part, index) =>
              part.startsWith('*') ? (
                <AppText
                  key={index}
                  bold
                  color={color}
                  style={[styles.stars, { fontSize: size, top: size / 5 }]}
                >
                  {part}
                </AppText>
              ) : (
                part
              ),
            )
        : figure(text)}{' '}
      <AppText bold color={color} style={{ fontSize: Math.max(12 * scale, size / 2), lineHeight }}>
        {currency}
      </AppText>
    </AppText>
  )
}

// Fonts draw a star as high as a raised figure. Lowered, it stands in the middle of the line.
const styles = StyleSheet.create({ stars: { position: 'relative' } })
