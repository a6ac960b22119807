import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { keepPicture } from '../pictures/canvas'
import { keepFile } from '../takenFiles'
import { closeReaders, reading } from './readers'
import { film, grab, NoCamera, openStream } from './stream'
import type { CameraProps, Frame, PrepareReading } from './types'
import { toView } from './view'

/** Milliseconds from one frame that is read to the next; a slow machine takes longer. */
const RHYTHM = 200

const pause = (milliseconds: number) => new Promise((go) => setTimeout(go, milliseconds))

export function Camera({ facing, reads, onFrame, onReady, onTrouble, ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const [stream, setStream] = useState<MediaStream>()
  const isFilming = useRef(false)
  const tell = useEffectEvent(onTrouble)
  const ready = useEffectEvent(() => onReady?.())
  const hand = useEffectEvent((frame: Frame) => onFrame?.(frame))

  useEffect(() => {
    let isWanted = true
    let opened: MediaStream | undefined
    const close = () => opened?.getTracks().forEach((track) => track.stop())
    const open = async () => {
      const film = video.current!
      opened = await openStream(film, facing)
      if (!isWanted) return close()
      // Another program took the camera, or somebody pulled it out.
      opened.getVideoTracks()[0]!.onended = () => tell('missing')
      film.srcObject = opened
      await film.play()
      if (isWanted) setStream(opened)
    }
    open().catch((error) => isWanted && tell(error instanceof NoCamera ? error.trouble : 'missing'))
    return () => {
      isWanted = false
      close()
      setStream(undefined)
    }
  }, [facing])

  useEffect(() => {
    if (!stream) return
    if (!reads) return ready()
    let isWanted = true
    const read = async () => {
      const readFrame = await reading(reads)
      if (isWanted) ready()
      while (isWanted) {
        const next = pause(RHYTHM)
        // A film needs the whole machine, and a page that lies under another one shows nothing.
        if (isFilming.current || !video.current!.clientWidth) {
          await next
          continue
        }
        const { frame, scale } = grab(video.current!)
        const { text, faces } = await readFrame(frame)
        if (!isWanted) return
        const whole = { origin: { x: 0, y: 0 }, size: frame }
        hand({
          text,
          faces: faces.map((face) => toView(face, whole, scale, facing === 'front')),
          picture: () => keepPicture(frame),
        })
        await next
      }
    }
    const keepReading = async () => {
      while (isWanted)
        await read().catch(() => {
          // Whatever went wrong, new readers may do better.
          closeReaders()
          return pause(2000)
        })
    }
    void keepReading()
    return () => {
      isWanted = false
    }
  }, [stream, reads, facing])

  useImperativeHandle(ref, () => ({
    takePicture: async () => keepPicture(grab(video.current!).frame),
    async record(milliseconds) {
      isFilming.current = true
      try {
        return { uri: keepFile(await film(video.current!, milliseconds)) }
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
