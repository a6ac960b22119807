import { StyleSheet, View } from 'react-native'
import { CircleProgress } from '../../components/camera/CircleProgress'
import { VQButton } from '../../components/buttons/VQButton'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { Announced } from '../../components/content/Announced'
import { AppText } from '../../components/content/AppText'
import { LoadingMark } from '../../components/motion/LoadingMark'
import { radius, smooth, space } from '../../theme'
import { CameraStage } from '../CameraStage'
import { CapturePage } from '../CapturePage'
import { ConfirmPhoto } from '../ConfirmPhoto'
import { CardArt } from './CardArt'
import { CardIntroduction } from './CardIntroduction'
import { useCardScan, type CardScanOptions } from './useCardScan'

type Props<Front, Back> = CardScanOptions<Front, Back> & {
  /** The card's name in the title. */
  name: string
}

const titles = { front: 'NewRegistration.FrontID', back: 'NewRegistration.BackID' } as const

/** Scans both sides of an ID card with the camera. */
export function CardScan<Front, Back>({ name, ...options }: Props<Front, Back>) {
  const { phase, side, readings, dispatch, handleFrame } = useCardScan(options)
  const { onLeave } = options
  const isShown = options.kind.way === 'shown'

  if (phase === 'confirming')
    return (
      <ConfirmPhoto
        picture={readings[side]!.picture}
        onConfirm={() => dispatch({ type: 'confirmed' })}
        onRetake={() => dispatch({ type: 'retaken' })}
      />
    )
  if (phase === 'done' || phase === 'failed')
    return (
      <CapturePage onLeave={onLeave}>
        <Announced style={styles.wait}>
          <LoadingMark color={AppColors.white} />
          <AppText role="heading" textAlign="center" size="body" color={AppColors.white}>
            {t('Capture.ReadingCard')}
          </AppText>
        </Announced>
      </CapturePage>
    )
  const isExpired = phase === 'expired'
  const title = `${t(titles[side])} ${name}`
  const hint = t(isExpired ? 'Capture.TimeIsOver' : 'Capture.HoldCard')
  return (
    <CameraStage
      facing="back"
      window="card"
      title={title}
      reads={phase === 'shown' ? undefined : 'text'}
      onFrame={(frame) => void handleFrame(frame)}
      isScanning={!isExpired}
      onLeave={onLeave}
    >
      <View style={styles.panel}>
        <CardArt side={side} />
        <Announced text={`${title}. ${hint}`} style={styles.text}>
          <AppText size="label" color={AppColors.white}>
            {hint}
          </AppText>
        </Announced>
        {!isExpired && !isShown && <CircleProgress onDone={() => dispatch({ type: 'expired' })} />}
      </View>
      {isExpired && (
        <VQButton
          type="solid"
          title={t('NewRegistration.Rescan')}
          onPress={() => dispatch({ type: 'rescan' })}
        />
      )}
      <CardIntroduction
        visible={phase === 'shown'}
        side={side}
        onClose={() => dispatch({ type: 'begun' })}
      />
    </CameraStage>
  )
}

const styles = StyleSheet.create({
  wait: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.xl },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 104,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
    ...smooth(radius.card),
  },
  text: { flex: 1 },
})
