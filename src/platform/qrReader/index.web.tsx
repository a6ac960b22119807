import { decodeQR } from 'qr/decode.js'
import { QRCanvas, frameLoop, rearCamera } from 'qr/dom.js'
import { useEffect, useEffectEvent, useRef } from 'react'
import { draw, whole } from '../pictures/canvas'
import type { QrCameraProps, ReadQrPicture } from './types'

const codeOf = (data: string) => ({ type: 'qr', data })

/** Fills its parent with the camera's picture. */
export function QrCamera({ onCode, onFail }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const tell = useEffectEvent(onCode)
  const fail = useEffectEvent(onFail)

  useEffect(() => {
    let isOpen = true
    let close = () => {}
    const open = async () => {
      const camera = await rearCamera(video.current!)
      if (!isOpen) return camera.stop()
      // Another program has taken over the camera, it was unplugged, or its permission was taken back.
      const stream = video.current!.srcObject as MediaStream
      stream.getVideoTracks()[0]!.onended = () => isOpen && fail()
      const canvas = new QRCanvas()
      const stopReading = frameLoop(async () => {
        const text = await camera.readFrame(canvas, true)
        if (isOpen && typeof text === 'string') tell(codeOf(text))
      }, video.current!)
      close = () => {
        stopReading()
        camera.stop()
      }
    }
    open().catch(() => isOpen && fail())
    return () => {
      isOpen = false
      close()
    }
  }, [])

  return (
    <video
      ref={video}
      aria-hidden
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  )
}

/** The decoder refuses pictures with a longer side, in pixels. */
const MAX_SIDE = 4096

export const readQrPicture: ReadQrPicture = async (uri) => {
  const picture = await createImageBitmap(await (await fetch(uri)).blob())
  const canvas = draw(picture, whole(picture), { width: MAX_SIDE, height: MAX_SIDE })
  const { width, height } = canvas
  try {
    // Unlike a camera frame, a picture has no successor to retry with, so the search may take longer.
    const effort = { effort: Infinity, timeLimit: 2000 }
    return codeOf(decodeQR(canvas.getContext('2d')!.getImageData(0, 0, width, height), effort))
  } catch {
    return null
  }
}
