import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { Announced } from '../../components/content/Announced'
import { AppText } from '../../components/content/AppText'
import { space } from '../../theme'
import { CameraStage } from '../CameraStage'
import { ShutterButton } from '../ShutterButton'
import type { WindowName } from '../windows'
import { useSelfieVideo } from './useSelfieVideo'

type Props = {
  /** Milliseconds. */
  length: number
  window: WindowName
  onRecorded: (video: { uri: string }) => void
  onLeave: () => void
}

const texts = {
  ready: 'Capture.VideoHint',
  recording: 'Registration.PleaseHold',
  failed: 'Capture.RecordingFailed',
} as const

/** Records a short video of the face. */
export function SelfieVideo({ length, window, onRecorded, onLeave }: Props) {
  const { camera, phase, progress, record } = useSelfieVideo(length, onRecorded)
  const isRecording = phase === 'recording'
  return (
    <CameraStage
      ref={camera}
      recordsVideo
      facing="front"
      window={window}
      progress={progress}
      onLeave={onLeave}
    >
      <View style={styles.below}>
        <Announced>
          <AppText role="heading" textAlign="center" size="body" color={AppColors.white}>
            {t(texts[phase])}
          </AppText>
        </Announced>
        <ShutterButton
          title={t(isRecording ? 'Capture.Recording' : 'NewRegistration.startVideo')}
          progress={progress}
          onPress={() => void record()}
        />
      </View>
    </CameraStage>
  )
}

const styles = StyleSheet.create({ below: { gap: space.xl, marginVertical: 'auto' } })
