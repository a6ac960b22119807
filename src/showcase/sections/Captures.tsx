import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Picture } from '../../platform/pictures/types'
import { CardScan } from '../../shared/capture/card/CardScan'
import { classicCard, nationalIdCard } from '../../shared/capture/card/cardKinds'
import { DocumentPhotos } from '../../shared/capture/documents/DocumentPhotos'
import { DocumentPictures } from '../../shared/capture/documents/DocumentPictures'
import { LivenessCheck } from '../../shared/capture/face/LivenessCheck'
import { classicLiveness, liveness } from '../../shared/capture/face/livenessKinds'
import { SelfieVideo } from '../../shared/capture/face/SelfieVideo'
import { PreparationPage } from '../../shared/capture/PreparationPage'
import { ScanFailed } from '../../shared/capture/ScanFailed'
import { SendStep } from '../../shared/capture/SendStep'
import { done, unknown } from '../../services/core/answer'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { PopUpWindow } from '../../shared/components/popups/PopUpWindow'
import { layers } from '../../shared/theme'
import { pause } from '../../utils/pause'

const send = async () => {
  await pause(2000)
  return Math.random() < 0.5 ? done('') : unknown
}

function BothSides({ onDone }: { onDone: (photos?: object) => void }) {
  const [photos, setPhotos] = useState<{ front?: Picture; back?: Picture }>({})
  return (
    <DocumentPictures
      title="Online Registration"
      heading="Take an Image for Your Document"
      sides={[
        { name: 'front', label: 'Document Front Side' },
        { name: 'back', label: 'Document Back Side' },
      ]}
      photos={photos}
      onChange={(name, photo) => setPhotos({ ...photos, [name]: photo })}
      onContinue={() => onDone(photos)}
      onBack={() => onDone()}
    />
  )
}

/** The uses of the camera. Each fills the screen and closes when done. */
const tools: Record<string, (close: (result?: unknown) => void) => ReactNode> = {
  'PreparationPage: card': (close) => (
    <PreparationPage for="card" onNext={close} onBack={() => close()} />
  ),
  'PreparationPage: face': (close) => (
    <PreparationPage for="face" onNext={close} onBack={() => close()} />
  ),
  'PreparationPage: classicFace': (close) => (
    <PreparationPage for="classicFace" onNext={close} onBack={() => close()} />
  ),
  'CardScan: nationalIdCard': (close) => (
    <CardScan
      kind={nationalIdCard}
      name="National ID"
      onRead={(card) => close(card)}
      onGiveUp={close}
      onLeave={() => close()}
    />
  ),
  'CardScan: classicCard': (close) => (
    <CardScan
      kind={classicCard}
      name="National ID"
      onRead={(card) => close(card)}
      onGiveUp={close}
      onLeave={() => close()}
    />
  ),
  ScanFailed: (close) => <ScanFailed onDone={close} />,
  DocumentPhotos: (close) => (
    <DocumentPhotos
      shots={[
        { name: 'front', prompt: 'Passport, front side' },
        { name: 'back', prompt: 'Passport, back side' },
      ]}
      onDone={close}
      onLeave={() => close()}
    />
  ),
  DocumentPictures: (close) => <BothSides onDone={close} />,
  'LivenessCheck: liveness': (close) => (
    <LivenessCheck kind={liveness} onPassed={close} onLeave={() => close()} />
  ),
  'LivenessCheck: classicLiveness': (close) => (
    <LivenessCheck kind={classicLiveness} onPassed={close} onLeave={() => close()} />
  ),
  'SelfieVideo: face': (close) => (
    <SelfieVideo length={5000} window="face" onRecorded={close} onLeave={() => close()} />
  ),
  'SelfieVideo: circle': (close) => (
    <SelfieVideo length={6000} window="circle" onRecorded={close} onLeave={() => close()} />
  ),
  'SendStep: fails every other time': (close) => (
    <SendStep send={send} onSent={close} onLeave={() => close()} />
  ),
}

export function Captures() {
  const [open, setOpen] = useState<string>()
  const [result, setResult] = useState<unknown>()
  const close = (given?: unknown) => {
    setOpen(undefined)
    setResult(given)
  }
  return (
    <View style={{ gap: 12 }}>
      {Object.keys(tools).map((name) => (
        <VQButton
          key={name}
          type="outline"
          width="100%"
          title={name}
          onPress={() => setOpen(name)}
        />
      ))}
      <AppText size="small">{JSON.stringify(result, null, 1)}</AppText>
      {open && (
        <PopUpWindow
          visible
          layer={layers.sheet}
          label={open}
          onBack={() => close()}
          place="center"
        >
          <View style={styles.page}>{tools[open]!(close)}</View>
        </PopUpWindow>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } })
