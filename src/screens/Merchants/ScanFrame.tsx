import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { MaskView } from '../../shared/components/camera/MaskView'
import { WindowMarks } from '../../shared/components/camera/WindowMarks'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ScreenWidth } from '../../shared/screen'
import { space } from '../../shared/theme'

type Props = {
  camera: ReactNode
  /** Shown in the frame when there is no camera picture. */
  note?: string
  onRetry?: () => void
}

const SIZE = 2 * Math.round(ScreenWidth * 0.34)

/** The camera's picture, dimmed except for a square for the code. */
export const ScanFrame = ({ camera, note, onRetry }: Props) => (
  <MaskView mask={<View style={styles.window} />} style={styles.tint}>
    {camera}
    <View style={styles.frame}>
      <WindowMarks height={SIZE} isScanning={!!camera} />
      {!!note && (
        <AnnouncedText isUrgent textAlign="center" color={AppColors.white}>
          {note}
        </AnnouncedText>
      )}
      {onRetry && (
        <VQButton type="solid" title={t('QRFlow.Retry')} width={SIZE * 0.7} onPress={onRetry} />
      )}
    </View>
  </MaskView>
)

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
})
