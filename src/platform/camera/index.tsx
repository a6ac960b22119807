import { recognizeText } from '@infinitered/react-native-mlkit-text-recognition'
import { Camera as Permission, CameraView } from 'expo-camera'
import { deleteAsync } from 'expo-file-system/legacy'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { pictures } from '../pictures'
import type { Picture, Size } from '../pictures/types'
import { noteFileTaken } from '../takenFiles/flows'
import { steadyText } from './steadyText'
import type { CameraProps, Frame, PrepareReading, Reads } from './types'
import { partShown, toView } from './view'

const pause = (milliseconds: number) => new Promise((go) => setTimeout(go, milliseconds))

/** Milliseconds from one picture that is read to the next. Most phones need longer to take one. */
const MIN_INTERVAL = 100

/** How long a picture's longer side must be: the small print of a card needs more than a face. */
const MIN_TEXT_PIXELS = 1600
const MIN_FACE_PIXELS = 1200

/** The smallest pictures that are sharp enough are taken and read the soonest. */
function bestSize(sizes: string[], least: number) {
  const longer = (size: string) => Math.max(...size.split('x').map(Number))
  return sizes.filter((size) => longer(size) >= least).sort((a, b) => longer(a) - longer(b))[0]
}

async function read(reads: Reads, still: Picture) {
  if (reads === 'faces') return { text: '', faces: await pictures.facesIn(still) }
  return { text: (await recognizeText(still.uri)).text, faces: [] }
}

const discard = ({ uri }: Picture) => deleteAsync(uri, { idempotent: true })

export function Camera({
  facing,
  reads,
  recordsVideo,
  onFrame,
  onReady,
  onTrouble,
  ref,
}: CameraProps) {
  const camera = useRef<CameraView>(null)
  const view = useRef<Size>({ width: 1, height: 1 })
  const [isAllowed, setAllowed] = useState(false)
  const [isOpen, setOpen] = useState(false)
  const [sizes, setSizes] = useState<string[]>([])
  const film = useRef({ length: 0, recorded: 0 })
  const reportTrouble = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const sendFrame = useEffectEvent((frame: Frame) => onFrame?.(frame))

  useEffect(noteFileTaken, [])
  useEffect(() => {
    let isCurrent = true
    Permission.requestCameraPermissionsAsync()
      .then(({ granted }) => {
        if (!isCurrent) return
        if (granted) setAllowed(true)
        else reportTrouble('refused')
      })
      .catch(() => isCurrent && reportTrouble('missing'))
    return () => {
      isCurrent = false
    }
  }, [])

  const takeStill = async (): Promise<Picture> => {
    const { uri, width, height } = await camera.current!.takePictureAsync({ shutterSound: false })
    return { uri, width, height }
  }
  const take = useEffectEvent(takeStill)
  const cropToView = (still: Picture) => pictures.crop(still, partShown(still, view.current).part)

  useEffect(() => {
    if (isOpen) ready()
  }, [isOpen, reads])

  useEffect(() => {
    if (!isOpen || !reads) return
    let isCurrent = true
    const steady = steadyText()
    const readOne = async (still: Picture) => {
      const { text, faces } = await read(reads, still)
      if (!isCurrent) return
      let picture: Promise<Picture> | undefined
      const { scale, part } = partShown(still, view.current)
      sendFrame({
        text: steady(text),
        faces: faces.map((face) => toView(face, part, scale, facing === 'front')),
        picture: () => (picture ??= cropToView(still)),
      })
      await picture
    }
    const takeNext = async () => {
      const interval = pause(MIN_INTERVAL)
      // The camera refuses a picture now and then, such as while the app is left.
      const still = await take().catch(() => undefined)
      await interval
      return still
    }
    const keepReading = async () => {
      let next = takeNext()
      while (isCurrent) {
        const still = await next
        // A blink is short: the next picture is taken while this one is read.
        if (isCurrent) next = takeNext()
        if (!still) continue
        if (isCurrent) await readOne(still).catch(() => {})
        await discard(still)
      }
      const last = await next
      if (last) await discard(last)
    }
    void keepReading()
    return () => {
      isCurrent = false
    }
  }, [isOpen, reads, facing])

  useImperativeHandle(ref, () => ({
    takePicture: async () => cropToView(await takeStill()),
    async record(milliseconds) {
      film.current = { length: milliseconds, recorded: 0 }
      const { uri } =
        (await camera.current!.recordAsync({
          progressUpdateInterval: 0.1,
          // The server wants H.264, which only iPhones have to be told.
          ...(Platform.OS === 'ios' && { codec: 'avc1' }),
        })) ?? {}
      // The phone hands over what there is when the app is left or somebody calls.
      if (!uri || film.current.recorded < milliseconds)
        throw new Error('The film ended before its time')
      return { uri }
    },
  }))

  if (!isAllowed) return null
  const pictureSize = bestSize(sizes, reads === 'faces' ? MIN_FACE_PIXELS : MIN_TEXT_PIXELS)
  return (
    <CameraView
      ref={camera}
      facing={facing}
      mode={recordsVideo ? 'video' : 'picture'}
      {...(pictureSize && { pictureSize })}
      mute
      videoQuality="480p"
      animateShutter={false}
      onLayout={({ nativeEvent }) => (view.current = nativeEvent.layout)}
      onCameraReady={() => {
        setOpen(true)
        // Another size opens the camera anew, which would end a film.
        if (recordsVideo) return
        void camera.current
          ?.getAvailablePictureSizesAsync()
          .then(setSizes)
          .catch(() => {})
      }}
      onRecordingProgress={({ duration }) => {
        film.current.recorded = 1000 * duration
        if (film.current.recorded >= film.current.length) camera.current?.stopRecording()
      }}
      onMountError={() => onTrouble('missing')}
      style={StyleSheet.absoluteFill}
    />
  )
}

/** The phone has its readers ready. */
export const prepareReading: PrepareReading = () => {}
