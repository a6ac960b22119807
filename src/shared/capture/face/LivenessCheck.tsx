import Check from 'lucide/dist/esm/icons/check.mjs'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { VQButton } from '../../components/buttons/VQButton'
import { t } from '../../../i18n'
import type { Picture } from '../../../platform/pictures/types'
import { AppColors } from '../../colors'
import { Announced } from '../../components/content/Announced'
import { AppText } from '../../components/content/AppText'
import { Heading } from '../../components/content/Heading'
import { Dots } from '../../components/content/Dots'
import { space } from '../../theme'
import { CameraStage } from '../CameraStage'
import { CapturePage } from '../CapturePage'
import { ConfirmPhoto } from '../ConfirmPhoto'
import { currentAction, progressOf } from './detections'
import { FaceHint } from './FaceHint'
import type { LivenessKind } from './livenessKinds'
import { useLiveness } from './useLiveness'

type Props = {
  kind: LivenessKind
  /** The selfie from an earlier visit, to be confirmed again or replaced. */
  held?: Picture | null
  /** Receives the selfie, taken at the smile. */
  onPassed: (selfie: Picture) => void
  onLeave: () => void
}

/** Asks for a few movements of the face, and takes a selfie at the smile. */
export function LivenessCheck({ kind, held, onPassed, onLeave }: Props) {
  const { state, selfie, handleFrame, restart } = useLiveness(kind.detections, held ?? undefined)
  const action = currentAction(state)
  const confirmedAs = kind.confirmedAs ?? (held && selfie === held ? 'selfie' : undefined)

  const goOn = useEffectEvent(() => onPassed(selfie!))
  useEffect(() => {
    if (!action && !confirmedAs) goOn()
  }, [action, confirmedAs])

  if (!action && confirmedAs)
    return (
      <ConfirmPhoto
        of={confirmedAs}
        picture={selfie!}
        onConfirm={() => onPassed(selfie!)}
        onRetake={restart}
      />
    )
  if (!action)
    return (
      <CapturePage title={t('NewRegistration.Perfect')} onLeave={onLeave}>
        <View style={styles.middle}>
          <IconArt of={Check} tone="green" size={140} />
        </View>
        <VQButton type="solid" title={t('Registration.Next')} onPress={() => onPassed(selfie!)} />
      </CapturePage>
    )
  const { missing, guide, window, prompts } = kind
  const trouble =
    state.face === 'tooBig' ? 'Registration.CameraTooClose' : state.face === 'missing' && missing
  return (
    <CameraStage
      facing="front"
      window={window}
      reads="faces"
      onFrame={(frame) => void handleFrame(frame)}
      progress={progressOf(state)}
      note={trouble ? t(trouble) : undefined}
      onLeave={onLeave}
    >
      <Announced isUrgent style={styles.prompt}>
        <FaceHint action={action} />
        <Heading isPage textAlign="center" color={AppColors.white}>
          {t(prompts[action])}
        </Heading>
        {window === 'circle' ? null : (
          <Dots asRead count={state.detectionsList.length} current={state.currentDetectionIndex} />
        )}
        {guide && state.face !== 'detected' && (
          <AppText textAlign="center" color={AppColors.white}>
            {t(guide)}
          </AppText>
        )}
      </Announced>
    </CameraStage>
  )
}

const styles = StyleSheet.create({
  prompt: { alignItems: 'center', gap: space.m, marginVertical: 'auto' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
})
