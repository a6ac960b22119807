import { StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'
import { Moving } from '../motion/Moving'

type Props = {
  text: string
  color: string
  /** Whether the label is on the border. Otherwise it is inside the field, as large as the value. */
  isUp: boolean
  valueSize: number
  fieldHeight: number
  /** Whether the field is read-only. */
  isLocked?: boolean
}

/** The label of an outlined field. */
export const BorderLabel = ({ text, color, isUp, valueSize, fieldHeight, isLocked }: Props) => (
  <Moving
    at={isUp ? {} : { y: fieldHeight / 2, scale: valueSize / SIZE }}
    duration={300}
    pointerEvents="none"
    // Hidden from screen readers: the input has the same text as its name.
    aria-hidden
    style={[styles.label, { transformOrigin: isRTL() ? 'right center' : 'left center' }]}
  >
    {isUp && <View style={[styles.gap, isLocked && styles.lockedGap]} />}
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
  // Covers the border behind the label, and the outline that browsers draw outside it when a picker has the focus.
  gap: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: HEIGHT / 2 - 5,
    height: 7,
    backgroundColor: AppColors.white,
  },
  // Covers only the border, since a read-only field has another background than the page.
  lockedGap: {
    top: HEIGHT / 2 - 1,
    height: 3,
    backgroundColor: AppColors.fieldDisabledGray,
  },
  text: { flexShrink: 0, paddingHorizontal: 10 },
})
