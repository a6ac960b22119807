import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { isMotionReduced } from '../../motion'
import { radius, space } from '../../theme'
import { Swaying } from '../motion/Swaying'

type Props = {
  /** The height of the window that they stand in. */
  height: number
  /** Shows a line that moves up and down during a scan. */
  isScanning?: boolean
}

/** The corner marks of the camera's window. */
export const WindowMarks = ({ height, isScanning }: Props) => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    {(['topStart', 'topEnd', 'bottomStart', 'bottomEnd'] as const).map((corner) => (
      <View key={corner} style={[styles.corner, styles[corner]]} />
    ))}
    {isScanning && !isMotionReduced() && (
      <Swaying to={{ y: height - 2 * space.m }} duration={2000} style={styles.line} />
    )}
  </View>
)

const round = radius.sheet

const styles = StyleSheet.create({
  corner: { position: 'absolute', width: 28, height: 28, borderColor: AppColors.appBlue },
  topStart: {
    top: 0,
    start: 0,
    borderTopWidth: 4,
    borderStartWidth: 4,
    borderTopStartRadius: round,
  },
  topEnd: { top: 0, end: 0, borderTopWidth: 4, borderEndWidth: 4, borderTopEndRadius: round },
  bottomStart: {
    bottom: 0,
    start: 0,
    borderBottomWidth: 4,
    borderStartWidth: 4,
    borderBottomStartRadius: round,
  },
  bottomEnd: {
    bottom: 0,
    end: 0,
    borderBottomWidth: 4,
    borderEndWidth: 4,
    borderBottomEndRadius: round,
  },
  line: {
    position: 'absolute',
    top: space.m,
    start: space.m,
    end: space.m,
    height: 2,
    borderRadius: 1,
    backgroundColor: AppColors.appBlue,
  },
})
