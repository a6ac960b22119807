import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { MaskView } from '../../shared/components/camera/MaskView'
import { Moving } from '../../shared/components/motion/Moving'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { isMotionReduced } from '../../shared/motion'
import { ScreenWidth } from '../../shared/screen'
import { space } from '../../shared/theme'

type Props = {
  camera: ReactNode
  /** Stands in the frame while there is no picture in it. */
  note?: string
  onRetry?: () => void
}

const SIZE = 2 * Math.round(ScreenWidth * 0.34)
const CORNER = 28

/** The camera's picture with a clear square for the code. */
export const ScanFrame = ({ camera, note, onRetry }: Props) => (
  <MaskView mask={<View style={styles.window} />} style={styles.tint}>
    {camera}
    <View style={styles.frame}>
      {(['topStart', 'topEnd', 'bottomStart', 'bottomEnd'] as const).map((corner) => (
        <View key={corner} style={[styles.corner, styles[corner]]} />
      ))}
      {camera ? <ScanLine /> : null}
      {!!note && (
        <AppText textAlign="center" lineHeight={22} color={AppColors.white} role="alert">
          {note}
        </AppText>
      )}
      {onRetry && (
        <VQButton type="solid" title={t('QRFlow.Retry')} width={SIZE * 0.7} onPress={onRetry} />
      )}
    </View>
  </MaskView>
)

function ScanLine() {
  const [isDown, setDown] = useState(true)
  if (isMotionReduced()) return null
  return (
    <Moving
      at={{ y: isDown ? SIZE - 2 * space.m : 0 }}
      from={{}}
      duration={2000}
      onArrive={() => setDown(!isDown)}
      style={styles.line}
    />
  )
}

const middle = {
  position: 'absolute',
  top: '50%',
  start: '50%',
  width: SIZE,
  height: SIZE,
  marginTop: -SIZE / 2,
  marginStart: -SIZE / 2,
  borderRadius: 24,
} as const

const styles = StyleSheet.create({
  tint: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(8, 30, 66, 0.6)' },
  window: middle,
  frame: {
    ...middle,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xl,
    zIndex: 1,
  },
  corner: { position: 'absolute', width: CORNER, height: CORNER, borderColor: AppColors.appBlue },
  topStart: { top: 0, start: 0, borderTopWidth: 4, borderStartWidth: 4, borderTopStartRadius: 24 },
  topEnd: { top: 0, end: 0, borderTopWidth: 4, borderEndWidth: 4, borderTopEndRadius: 24 },
  bottomStart: {
    bottom: 0,
    start: 0,
    borderBottomWidth: 4,
    borderStartWidth: 4,
    borderBottomStartRadius: 24,
  },
  bottomEnd: {
    bottom: 0,
    end: 0,
    borderBottomWidth: 4,
    borderEndWidth: 4,
    borderBottomEndRadius: 24,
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
