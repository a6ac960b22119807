import { StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppText } from '../content/AppText'
import { Moving } from '../motion/Moving'

type Props = {
  text: string
  color: string
  /** On the line. Else it stands in the field, as large as the value will be. */
  isUp: boolean
  valueSize: number
  fieldHeight: number
  /** The colour of the field, which covers the line behind the label. */
  backgroundColor: string
}

/** What an outlined field is called. */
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
    // The field itself is called by this text.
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
  // Arabic lines are higher and stand out above and below alike.
  label: {
    position: 'absolute',
    start: 10,
    top: -1.4 - HEIGHT / 2,
    height: HEIGHT,
    maxWidth: '90%',
    justifyContent: 'center',
  },
  // Only the border makes room: a field that can't be edited has another colour than the page.
  gap: { position: 'absolute', start: 0, end: 0, top: HEIGHT / 2 - 1, height: 3 },
  text: { flexShrink: 0, paddingHorizontal: 10 },
})
