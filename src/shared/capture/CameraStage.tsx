import { useIsFocused } from '@react-navigation/core'
import CameraOff from 'lucide/dist/esm/icons/camera-off.mjs'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { Camera } from '../../platform/camera'
import type { CameraProps, CameraTrouble } from '../../platform/camera/types'
import { AppColors } from '../colors'
import { VQButton } from '../components/buttons/VQButton'
import { DashedCircle } from '../components/camera/DashedCircle'
import { MaskView } from '../components/camera/MaskView'
import { WindowMarks } from '../components/camera/WindowMarks'
import { Announced } from '../components/content/Announced'
import { AppText } from '../components/content/AppText'
import { LoadingMark } from '../components/motion/LoadingMark'
import { BaseScreen } from '../components/pages/BaseScreen'
import { Notice } from '../components/pages/Notice'
import { PermissionPlaceHolder } from '../components/pages/PermissionPlaceHolder'
import { TobNavBar } from '../components/pages/TobNavBar'
import { permissionType } from '../permissions'
import { ink, radius, space } from '../theme'
import { CapturePage } from './CapturePage'
import { windows, type WindowName } from './windows'

type Props = Pick<CameraProps, 'facing' | 'reads' | 'recordsVideo' | 'onFrame' | 'ref'> & {
  window: WindowName
  title?: string
  onLeave: () => void
  isScanning?: boolean
  /** The lit part of the ring around a circular window, from 0 to 1. */
  progress?: number
  /** A warning about the picture, such as a face that is too close. */
  note?: string
  children?: ReactNode
}

const DOTS = 50

/** A camera in a window, with its children below. Explains a camera that is refused or missing. */
export function CameraStage({
  window,
  title,
  onLeave,
  isScanning,
  progress = 0,
  note,
  children,
  ...camera
}: Props) {
  const [trouble, setTrouble] = useState<CameraTrouble>()
  const use = camera.reads ?? 'photos'
  const [readyFor, setReadyFor] = useState<typeof use>()
  const isReady = readyFor === use
  const isFocused = useIsFocused()
  const { borderRadius, inset, ...size } = windows[window]

  if (trouble)
    return <Trouble of={trouble} onRetry={() => setTrouble(undefined)} onLeave={onLeave} />
  return (
    <CapturePage title={title} onLeave={onLeave}>
      <View style={[styles.window, size]}>
        <MaskView
          mask={<View style={[styles.hole, { inset, borderRadius }]} />}
          style={[StyleSheet.absoluteFill, styles.ground]}
        >
          <View style={styles.dark} />
          {/* A screen that another one covers turns its camera off. */}
          {isFocused && (
            <Camera {...camera} onReady={() => setReadyFor(use)} onTrouble={setTrouble} />
          )}
        </MaskView>
        {window === 'circle' ? (
          <View style={StyleSheet.absoluteFill}>
            <DashedCircle
              width={size.width}
              numberOfCircles={DOTS}
              fill={Math.round(progress * DOTS)}
            />
          </View>
        ) : (
          <WindowMarks height={size.height} isScanning={isScanning && isReady} />
        )}
        {!isReady && <LoadingMark size={48} color={AppColors.white} />}
        {!!note && (
          <Announced isUrgent style={styles.note}>
            <AppText size="heading" textAlign="center" color={AppColors.white}>
              {note}
            </AppText>
          </Announced>
        )}
      </View>
      {isReady ? (
        children
      ) : (
        <AppText textAlign="center" color={AppColors.white} style={styles.opening}>
          {t('Capture.OpeningCamera')}
        </AppText>
      )}
    </CapturePage>
  )
}

type TroubleProps = { of: CameraTrouble; onRetry: () => void; onLeave: () => void }

const Trouble = ({ of, onRetry, onLeave }: TroubleProps) => (
  <BaseScreen>
    <TobNavBar onBack={onLeave} />
    {of === 'refused' ? (
      <PermissionPlaceHolder
        permissionTypeValue={permissionType.CAMERA}
        onRefresh={(isGranted) => isGranted && onRetry()}
      />
    ) : (
      <Notice
        fills
        art={<IconArt of={CameraOff} size={140} />}
        heading={t('Capture.NoCamera')}
        text={t('Capture.NoCameraText')}
      >
        <VQButton type="solid" title={t('General.Retry')} onPress={onRetry} />
      </Notice>
    )}
  </BaseScreen>
)

const styles = StyleSheet.create({
  window: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  ground: { backgroundColor: ink.strong },
  opening: { marginVertical: 'auto' },
  hole: { position: 'absolute' },
  dark: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.black },
  note: {
    position: 'absolute',
    bottom: space.l,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.card,
    backgroundColor: ink.warning,
  },
})
