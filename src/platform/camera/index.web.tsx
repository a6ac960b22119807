import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { savePicture } from '../pictures/canvas'
import { createFileUrl } from '../takenFiles'
import { closeReaders, reading } from './readers'
import { film, grab, NoCamera, openStream } from './stream'
import type { CameraProps, Frame, PrepareReading } from './types'
import { toView } from './view'

/** Milliseconds from one frame that is read to the next; a slow machine takes longer. */
const FRAME_INTERVAL = 200

const pause = (milliseconds: number) => new Promise((go) => setTimeout(go, milliseconds))

export function Camera({ facing, reads, onFrame, onReady, onTrouble, ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const [stream, setStream] = useState<MediaStream>()
  const isFilming = useRef(false)
  const reportTrouble = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const sendFrame = useEffectEvent((frame: Frame) => onFrame?.(frame))

  useEffect(() => {
    let isCurrent = true
    let opened: MediaStream | undefined
    const close = () => opened?.getTracks().forEach((track) => track.stop())
    const open = async () => {
      const film = video.current!
      opened = await openStream(film, facing)
      if (!isCurrent) return close()
      // Another program took the camera, or somebody pulled it out.
      opened.getVideoTracks()[0]!.onended = () => reportTrouble('missing')
      film.srcObject = opened
      await film.play()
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
        // A film needs the whole machine, and a page that lies under another one shows nothing.
        if (isFilming.current || !video.current!.clientWidth) {
          await next
          continue
        }
        const { frame, scale } = grab(video.current!)
        const { text, faces } = await readFrame(frame)
        if (!isCurrent) return
        const whole = { origin: { x: 0, y: 0 }, size: frame }
        sendFrame({
          text,
          faces: faces.map((face) => toView(face, whole, scale, facing === 'front')),
          picture: () => savePicture(frame),
        })
        await next
      }
    }
    const keepReading = async () => {
      while (isCurrent)
        await read().catch(() => {
          // Whatever went wrong, new readers may do better.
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
    takePicture: async () => savePicture(grab(video.current!).frame),
    async record(milliseconds) {
      isFilming.current = true
      try {
        return { uri: createFileUrl(await film(video.current!, milliseconds)) }
      } finally {
        isFilming.current = false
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

/** A failure shows when the camera opens, which tries again. */
export const prepareReading: PrepareReading = (reads) => void reading(reads).catch(() => {})
