import { StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppText } from '../content/AppText'
import { Moving } from '../motion/Moving'

type Props = {
  text: string
  color: string
  /** Whether the label is on the border. Otherwise it is inside the field, as large as the value. */
  isUp: boolean
  valueSize: number
  fieldHeight: number
  /** The field's background, which covers the border behind the label. */
  backgroundColor: string
}

/** The label of an outlined field. */
export const BorderLabel = ({
  text,
  color,
  isUp,
  valueSize,
  fieldHeight,
  backgroundColor,
}: Props) => (
  <Moving
    at={isUp ? {} : { y: fieldHeight / 2, scale: valueSize / SIZE }}
    duration={300}
    pointerEvents="none"
    // Hidden from screen readers: the input has the same text as its name.
    aria-hidden
    style={[styles.label, { transformOrigin: isRTL() ? 'right center' : 'left center' }]}
  >
    {isUp && <View style={[styles.gap, { backgroundColor }]} />}
    <AppText numberOfLines={1} color={color} style={styles.text}>
      {text}
    </AppText>
  </Moving>
)

const SIZE = 14
const HEIGHT = 20

const styles = StyleSheet.create({
  // Arabic lines are higher than `HEIGHT`. The fixed height keeps them centred on the border.
  label: {
    position: 'absolute',
    start: 10,
    top: -1.4 - HEIGHT / 2,
    height: HEIGHT,
    maxWidth: '90%',
    justifyContent: 'center',
  },
  // Covers only the border, since a read-only field has another background than the page.
  gap: { position: 'absolute', start: 0, end: 0, top: HEIGHT / 2 - 1, height: 3 },
  text: { flexShrink: 0, paddingHorizontal: 10 },
})
