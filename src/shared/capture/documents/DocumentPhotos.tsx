import { useRef, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../../i18n'
import type { CameraHandle, CameraProps } from '../../../platform/camera/types'
import type { Picture } from '../../../platform/pictures/types'
import { AppColors } from '../../colors'
import { Announced } from '../../components/content/Announced'
import { AppText } from '../../components/content/AppText'
import { CameraStage } from '../CameraStage'
import { ConfirmPhoto } from '../ConfirmPhoto'
import { ShutterButton } from '../ShutterButton'
import type { WindowName } from '../windows'

type Shot<Name extends string> = {
  name: Name
  /** Says what to photograph. */
  prompt: string
  /** The photo is used without being confirmed. */
  isUnconfirmed?: boolean
}

type Photos<Name extends string> = Record<Name, Picture>

type Props<Name extends string> = {
  /** The photos to take, in order; at least one. */
  shots: Shot<Name>[]
  /** Photos from an earlier visit, to be confirmed again. */
  held?: Partial<Photos<Name>>
  /** Receives each photo once it is confirmed. */
  onTaken?: (name: Name, photo: Picture) => void
  onDone: (photos: Photos<Name>) => void
  onLeave: () => void
  /** How to hold the document. */
  hint?: string
  facing?: CameraProps['facing']
  window?: WindowName
}

/** Takes photos of documents one after the other. */
export function DocumentPhotos<Name extends string>({
  shots,
  held = {},
  onTaken,
  onDone,
  onLeave,
  facing = 'back',
  window = 'card',
  hint = window === 'card' ? t('Capture.HoldDocument') : '',
}: Props<Name>) {
  const [photos, setPhotos] = useState<Partial<Photos<Name>>>({})
  const [place, setPlace] = useState(0)
  const { name, prompt, isUnconfirmed } = shots[place]!
  const [taken, setTaken] = useState(held[name])
  const [hasFailed, setFailed] = useState(false)
  const camera = useRef<CameraHandle>(null)
  const isTaking = useRef(false)

  function keep(photo: Picture) {
    const all = { ...photos, [name]: photo }
    onTaken?.(name, photo)
    const next = shots[place + 1]
    if (!next) return onDone(all as Photos<Name>)
    setPhotos(all)
    setPlace(place + 1)
    setTaken(held[next.name])
  }

  async function take() {
    if (isTaking.current || !camera.current) return
    isTaking.current = true
    setFailed(false)
    try {
      const photo = await camera.current.takePicture()
      // The screen was left meanwhile.
      if (!camera.current) return
      if (isUnconfirmed) keep(photo)
      else setTaken(photo)
    } catch {
      setFailed(true)
    } finally {
      isTaking.current = false
    }
  }

  if (taken)
    return (
      <ConfirmPhoto
        key={name}
        picture={taken}
        onConfirm={() => keep(taken)}
        onRetake={() => setTaken(undefined)}
      />
    )
  return (
    <CameraStage ref={camera} facing={facing} window={window} title={prompt} onLeave={onLeave}>
      <Announced>
        <AppText textAlign="center" size="label" color={AppColors.white}>
          {hasFailed ? t('Capture.PhotoFailed') : hint}
        </AppText>
      </Announced>
      <View style={{ marginTop: 'auto' }}>
        <ShutterButton title={t('Registration.TakeAPhoto')} onPress={() => void take()} />
      </View>
    </CameraStage>
  )
}
