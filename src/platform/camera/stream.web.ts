import { draw } from '../pictures/canvas'
import type { Size } from '../pictures/types'
import { simulatedCamera, simulatedPhone } from '../simulatedPhone'
import type { CameraProps, CameraTrouble } from './types'
import { partShown } from './view'

/** Whether the camera still runs. The page may be closed while its stream is still active. */
const isOpen = ({ srcObject, clientWidth }: HTMLVideoElement) =>
  !!clientWidth && !!(srcObject as MediaStream | null)?.active

export class NoCamera extends Error {
  readonly trouble: CameraTrouble
  constructor(trouble: CameraTrouble) {
    super(`The camera is ${trouble}`)
    this.trouble = trouble
  }
}

/** Opens the camera, or rejects with a `NoCamera` error. */
export async function openStream(video: HTMLVideoElement, facing: CameraProps['facing']) {
  const answer = simulatedPhone?.permissions?.camera ?? 'granted'
  const trouble = answer === 'granted' ? simulatedPhone?.capture?.trouble : 'refused'
  if (trouble) throw new NoCamera(trouble)
  const simulated = await simulatedCamera()
  if (simulated) return simulated.openStream(video)
  try {
    return await navigator.mediaDevices.getUserMedia({
      video: {
        facingMode: facing === 'front' ? 'user' : 'environment',
        width: { ideal: facing === 'front' ? 1280 : 1920 },
      },
    })
  } catch (error) {
    const isRefused = error instanceof DOMException && error.name === 'NotAllowedError'
    throw new NoCamera(isRefused ? 'refused' : 'missing')
  }
}

/** Copies the visible part of the video's current frame. */
export function captureFrame(video: HTMLVideoElement, within?: Size) {
  const { videoWidth: width, videoHeight: height, clientWidth, clientHeight } = video
  const view = { width: clientWidth, height: clientHeight }
  const { part, scale } = partShown({ width, height }, view)
  return { frame: draw(video, part, within), scale }
}

/** The first format that the browser can record is used. MP4 comes first, since every device plays it. */
const formats = ['video/mp4;codecs=avc1.42E01E', 'video/mp4', 'video/webm']
const videoSize = { width: 480, height: 640 }
/** A smaller file has only a header and no frame yet. */
const LEAST_BYTES = 100
/** How long the first frame may take, in milliseconds. */
const PATIENCE = 5000

/** Records the visible part of the video. The time counts from the first frame, which may come late. */
export function recordVideo(video: HTMLVideoElement, milliseconds: number) {
  const { frame } = captureFrame(video, videoSize)
  const context = frame.getContext('2d')!
  const mimeType = formats.find((format) => MediaRecorder.isTypeSupported(format))
  const recorder = new MediaRecorder(frame.captureStream(), {
    ...(mimeType && { mimeType }),
    videoBitsPerSecond: 1_000_000,
  })
  const parts: Blob[] = []
  let timer: ReturnType<typeof setInterval>
  let size = 0
  let end = performance.now() + PATIENCE + milliseconds
  return new Promise<Blob>((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => {
      parts.push(data)
      size += data.size
      if (size > LEAST_BYTES) end = Math.min(end, performance.now() + milliseconds)
    }
    recorder.onerror = () => reject(new Error('The browser could not record'))
    recorder.onstop = () => {
      if (!isOpen(video)) reject(new Error('The camera closed while it was recording'))
      else if (size <= LEAST_BYTES) reject(new Error('The browser recorded nothing'))
      else resolve(new Blob(parts, { type: recorder.mimeType }))
    }
    recorder.start(250)
    timer = setInterval(() => {
      if (isOpen(video) && performance.now() < end)
        context.drawImage(captureFrame(video, videoSize).frame, 0, 0, frame.width, frame.height)
      else if (recorder.state === 'recording') recorder.stop()
    }, 1000 / 15)
  }).finally(() => clearInterval(timer))
}
