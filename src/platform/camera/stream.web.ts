import { draw } from '../pictures/canvas'
import { playedCamera, steering } from '../steering'
import type { CameraProps, CameraTrouble } from './types'
import { partShown } from './view'

export class NoCamera extends Error {
  readonly trouble: CameraTrouble
  constructor(trouble: CameraTrouble) {
    super(`The camera is ${trouble}`)
    this.trouble = trouble
  }
}

/** Opens the camera, or rejects with what stands in its way. */
export async function openStream(video: HTMLVideoElement, facing: CameraProps['facing']) {
  const answer = steering?.permissions?.camera ?? 'granted'
  const trouble = answer === 'granted' ? steering?.capture?.trouble : 'refused'
  if (trouble) throw new NoCamera(trouble)
  const played = await playedCamera()
  if (played) return played.openStream(video)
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

/** What the film's view shows of its present frame. */
export function grab(video: HTMLVideoElement) {
  const { videoWidth: width, videoHeight: height, clientWidth, clientHeight } = video
  const view = { width: clientWidth, height: clientHeight }
  const { part, scale } = partShown({ width, height }, view)
  return { frame: draw(video, part), scale }
}

/** Films for so long. It ends early, without a result, when the camera closes. */
export function recordStream(stream: MediaStream, milliseconds: number) {
  const type = ['video/mp4', 'video/webm'].find((type) => MediaRecorder.isTypeSupported(type))
  const recorder = new MediaRecorder(stream, {
    ...(type && { mimeType: type }),
    videoBitsPerSecond: 1_000_000,
  })
  const parts: Blob[] = []
  return new Promise<Blob>((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => parts.push(data)
    recorder.onerror = reject
    recorder.onstop = () => {
      const file = new Blob(parts, { type: recorder.mimeType })
      if (stream.active && file.size) resolve(file)
      else reject(new Error('The camera closed while it was filming'))
    }
    recorder.start()
    setTimeout(() => recorder.state === 'recording' && recorder.stop(), milliseconds)
  })
}
