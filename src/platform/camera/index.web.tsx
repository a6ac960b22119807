import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { pause } from '../../utils/pause'
import { app } from '../app'
import { savePicture, whole } from '../pictures/canvas'
import { createFileUrl } from '../takenFiles'
import { closeReaders, reading } from './readers'
import { recordVideo, captureFrame, NoCamera, openStream } from './stream'
import type { CameraProps, Frame, PrepareReading } from './types'
import { toView } from './view'

/** Shortest time between two frames that are read, in milliseconds. */
const FRAME_INTERVAL = 200

/** Keeps the screen on where the browser can. Browsers end that whenever the page is hidden. */
function useScreenOn() {
  useEffect(() => {
    let held: Promise<WakeLockSentinel | void> | undefined
    const hold = () => {
      held = navigator.wakeLock?.request('screen').catch(() => {})
    }
    hold()
    const stop = app.onStateChange((state) => state === 'active' && hold())
    return () => {
      stop()
      void held?.then((lock) => lock?.release())
    }
  }, [])
}

export function Camera({ facing, reads, onFrame, onReady, onTrouble, ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const [stream, setStream] = useState<MediaStream>()
  const isRecording = useRef(false)
  const reportTrouble = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const sendFrame = useEffectEvent((frame: Frame) => onFrame?.(frame))
  useScreenOn()

  useEffect(() => {
    let isCurrent = true
    let opened: MediaStream | undefined
    const close = () => opened?.getTracks().forEach((track) => track.stop())
    const open = async () => {
      const element = video.current!
      opened = await openStream(element, facing)
      if (!isCurrent) return close()
      // Another program has taken over the camera, or it was unplugged.
      opened.getVideoTracks()[0]!.onended = () => reportTrouble('missing')
      element.srcObject = opened
      await element.play()
      if (isCurrent) setStream(opened)
    }
    open().catch(
      (error) => isCurrent && reportTrouble(error instanceof NoCamera ? error.trouble : 'missing'),
    )
    return () => {
      isCurrent = false
      close()
      setStream(undefined)
    }
  }, [facing])

  useEffect(() => {
    if (!stream) return
    if (!reads) return ready()
    let isCurrent = true
    const read = async () => {
      const readFrame = await reading(reads)
      if (isCurrent) ready()
      while (isCurrent) {
        const next = pause(FRAME_INTERVAL)
        // No frames are read while recording, which needs all of the processor, or while another page
        // covers the camera.
        if (isRecording.current || !video.current!.clientWidth) {
          await next
          continue
        }
        const { frame, scale } = captureFrame(video.current!)
        const { text, faces } = await readFrame(frame)
        if (!isCurrent) return
        sendFrame({
          text,
          faces: faces.map((face) => toView(face, whole(frame), scale, facing === 'front')),
          picture: () => savePicture(frame),
        })
        await next
      }
    }
    const keepReading = async () => {
      while (isCurrent)
        await read().catch(() => {
          // Retry with new readers, since a worker may have crashed.
          closeReaders()
          return pause(2000)
        })
    }
    void keepReading()
    return () => {
      isCurrent = false
    }
  }, [stream, reads, facing])

  useImperativeHandle(ref, () => ({
    takePicture: async () => savePicture(captureFrame(video.current!).frame),
    async record(milliseconds) {
      isRecording.current = true
      try {
        return { uri: createFileUrl(await recordVideo(video.current!, milliseconds)) }
      } finally {
        isRecording.current = false
      }
    },
  }))

  return (
    <video
      ref={video}
      aria-hidden
      muted
      playsInline
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: facing === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  )
}

/** Errors are ignored here: the camera loads the readers again when it opens, and reports them. */
export const prepareReading: PrepareReading = (reads) => void reading(reads).catch(() => {})
