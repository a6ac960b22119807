import TextRecognition from '@react-native-ml-kit/text-recognition'
import { Camera as Permission, CameraView } from 'expo-camera'
import { deleteAsync } from 'expo-file-system/legacy'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { pictures } from '../pictures'
import type { Picture, Size } from '../pictures/types'
import { noteTaken } from '../takenFiles/flows'
import { steadyText } from './steadyText'
import { RHYTHM, type CameraProps, type Frame, type PrepareReading, type Reads } from './types'
import { partShown, toView } from './view'

const pause = (milliseconds: number) => new Promise((go) => setTimeout(go, milliseconds))

/** The smallest pictures that are still sharp enough for the small print of a card. */
function bestSize(sizes: string[]) {
  const longer = (size: string) => Math.max(...size.split('x').map(Number))
  return sizes.filter((size) => longer(size) >= 1600).sort((a, b) => longer(a) - longer(b))[0]
}

async function read(reads: Reads, still: Picture) {
  if (reads === 'faces') return { text: '', faces: await pictures.facesIn(still) }
  return { text: (await TextRecognition.recognize(still.uri)).text, faces: [] }
}

export function Camera({ facing, reads, onFrame, onReady, onTrouble, ref }: CameraProps) {
  const camera = useRef<CameraView>(null)
  const view = useRef<Size>({ width: 1, height: 1 })
  const [isAllowed, setAllowed] = useState(false)
  const [isOpen, setOpen] = useState(false)
  const [pictureSize, setPictureSize] = useState<string>()
  const [isFilming, setFilming] = useState(false)
  const tell = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const hand = useEffectEvent((frame: Frame) => onFrame?.(frame))

  useEffect(noteTaken, [])
  useEffect(() => {
    let isWanted = true
    Permission.requestCameraPermissionsAsync()
      .then(({ granted }) => {
        if (!isWanted) return
        if (granted) setAllowed(true)
        else tell('refused')
      })
      .catch(() => isWanted && tell('missing'))
    return () => {
      isWanted = false
    }
  }, [])

  const takeStill = async (): Promise<Picture> => {
    const { uri, width, height } = await camera.current!.takePictureAsync({ shutterSound: false })
    return { uri, width, height }
  }
  const take = useEffectEvent(takeStill)
  const cut = (still: Picture) => pictures.crop(still, partShown(still, view.current).part)

  useEffect(() => {
    if (isOpen) ready()
  }, [isOpen, reads])

  useEffect(() => {
    if (!isOpen || !reads || isFilming) return
    let isWanted = true
    const steady = steadyText()
    const readOne = async () => {
      const still = await take()
      let picture: Promise<Picture> | undefined
      try {
        const { text, faces } = await read(reads, still)
        if (!isWanted) return
        const { scale, part } = partShown(still, view.current)
        hand({
          text: steady(text),
          faces: faces.map((face) => toView(face, part, scale, facing === 'front')),
          picture: () => (picture ??= cut(still)),
        })
        await picture
      } finally {
        await deleteAsync(still.uri, { idempotent: true })
      }
    }
    const keepReading = async () => {
      while (isWanted) {
        const next = pause(RHYTHM)
        // The camera refuses a picture now and then, such as while the app is left.
        await readOne().catch(() => pause(500))
        await next
      }
    }
    void keepReading()
    return () => {
      isWanted = false
    }
  }, [isOpen, reads, isFilming, facing])

  useImperativeHandle(ref, () => ({
    takePicture: async () => cut(await takeStill()),
    async record(milliseconds) {
      setFilming(true)
      try {
        // The phone needs a moment to change from pictures to films.
        await pause(500)
        const film = camera.current!.recordAsync()
        await pause(milliseconds)
        camera.current?.stopRecording()
        const { uri } = (await film) ?? {}
        if (!uri) throw new Error('The camera closed while it was filming')
        return { uri }
      } finally {
        setFilming(false)
      }
    },
  }))

  if (!isAllowed) return null
  return (
    <CameraView
      ref={camera}
      facing={facing}
      mode={isFilming ? 'video' : 'picture'}
      {...(pictureSize && { pictureSize })}
      mute
      videoQuality="480p"
      animateShutter={false}
      onLayout={({ nativeEvent }) => (view.current = nativeEvent.layout)}
      onCameraReady={() => {
        setOpen(true)
        void camera.current
          ?.getAvailablePictureSizesAsync()
          .then((sizes) => setPictureSize(bestSize(sizes)))
          .catch(() => {})
      }}
      onMountError={() => onTrouble('missing')}
      style={StyleSheet.absoluteFill}
    />
  )
}

/** The phone has its readers ready. */
export const prepareReading: PrepareReading = () => {}
