import { recognizeText } from '@infinitered/react-native-mlkit-text-recognition'
import { Camera as Permission, CameraView } from 'expo-camera'
import { deleteAsync } from 'expo-file-system/legacy'
import { useKeepAwake } from 'expo-keep-awake'
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { pause } from '../../utils/pause'
import { app } from '../app'
import { pictures } from '../pictures'
import type { Picture, Size } from '../pictures/types'
import { noteFileTaken } from '../takenFiles/flows'
import { steadyText } from './steadyText'
import type { CameraProps, Frame, PrepareReading, Reads } from './types'
import { partShown, toView } from './view'

/** Shortest time between two pictures, in milliseconds. Most phones need longer to take one. */
const MIN_INTERVAL = 100

/** Shortest longer side of a picture, in pixels. The small print of a card needs more than a face. */
const MIN_TEXT_PIXELS = 1600
const MIN_FACE_PIXELS = 1200

/** Picture sizes that every iPhone has. */
const IPHONE_SIZES = ['1280x720', '1920x1080']

/** The smallest size that is sharp enough, since small pictures are taken and read fastest. */
function bestSize(sizes: string[], least: number) {
  const longer = (size: string) => Math.max(...size.split('x').map(Number))
  return sizes.filter((size) => longer(size) >= least).sort((a, b) => longer(a) - longer(b))[0]
}

async function read(reads: Reads, still: Picture) {
  if (reads === 'faces') return { text: '', faces: await pictures.facesIn(still) }
  return { text: (await recognizeText(still.uri)).text, faces: [] }
}

const discard = ({ uri }: Picture) => deleteAsync(uri, { idempotent: true })

/**
 * An iPhone ends the app when a picture is taken while its camera doesn't run. That is so after a change of the
 * picture size, and whenever something else is in front of the app. Only a new `CameraView` tells when it runs.
 */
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
  const [visit, setVisit] = useState(0)
  const [sizes, setSizes] = useState(Platform.OS === 'ios' ? IPHONE_SIZES : [])
  const recording = useRef({ length: 0, recorded: 0 })
  const reportTrouble = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const sendFrame = useEffectEvent((frame: Frame) => onFrame?.(frame))

  // Cards and faces are read without a touch, for longer than phones wait before they turn off the screen.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true })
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

  useEffect(
    () =>
      app.onStateChange((state) => {
        setOpen(false)
        if (state === 'active') setVisit((count) => count + 1)
      }),
    [],
  )

  const opened = () => {
    if (!isOpen || !app.isActive() || !camera.current) throw new Error('The camera is not open')
    return camera.current
  }
  const takeStill = async (): Promise<Picture> => {
    const { uri, width, height } = await opened().takePictureAsync({ shutterSound: false })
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
      // Taking a picture may fail, for example while the app goes to the background. The loop retries.
      const still = await take().catch(() => undefined)
      await interval
      return still
    }
    const keepReading = async () => {
      let next = takeNext()
      while (isCurrent) {
        const still = await next
        // The next picture is taken while this one is read, so that no blink is missed.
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
      recording.current = { length: milliseconds, recorded: 0 }
      const { uri } =
        (await opened().recordAsync({
          progressUpdateInterval: 0.1,
          // The server accepts only H.264, which is the default on Android.
          ...(Platform.OS === 'ios' && { codec: 'avc1' }),
        })) ?? {}
      // When the app goes to the background or a call comes in, the phone returns a shorter video.
      if (!uri || recording.current.recorded < milliseconds)
        throw new Error('The recording ended too early')
      return { uri }
    },
  }))

  if (!isAllowed) return null
  const pictureSize = bestSize(sizes, reads === 'faces' ? MIN_FACE_PIXELS : MIN_TEXT_PIXELS)
  return (
    <CameraView
      key={visit}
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
        // Setting a picture size restarts the camera, which would end a recording.
        if (recordsVideo || Platform.OS === 'ios') return
        void camera.current
          ?.getAvailablePictureSizesAsync()
          .then(setSizes)
          .catch(() => {})
      }}
      onRecordingProgress={({ duration }) => {
        recording.current.recorded = 1000 * duration
        if (recording.current.recorded >= recording.current.length) camera.current?.stopRecording()
      }}
      onMountError={() => onTrouble('missing')}
      style={StyleSheet.absoluteFill}
    />
  )
}

/** On phones the readers are part of the app. */
export const prepareReading: PrepareReading = () => {}
