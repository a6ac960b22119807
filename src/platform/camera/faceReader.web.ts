import type { FaceResult } from '@vladmandic/human'
import { draw, whole } from '../pictures/canvas'
import type { Face } from '../pictures/types'
import { watchExpressions } from './expressions'
import type { Reader } from './readers'

export type MeasuredFace = Pick<FaceResult, 'box' | 'mesh' | 'rotation'>
type Answer = { faces: MeasuredFace[] } | { error: string }

/** Frames are scaled down to this size. A larger one takes longer and gives no better result. */
const within = { width: 640, height: 640 }

const inDegrees = (angle = 0) => (angle * 180) / Math.PI

/** Finds faces in a web worker, `public/faceReader.js`. */
export async function openFaceReader(): Promise<Reader> {
  const worker = new Worker('/faceReader.js')
  const ask = (image?: ImageData) =>
    new Promise<MeasuredFace[]>((resolve, reject) => {
      worker.onmessage = ({ data }: MessageEvent<Answer>) =>
        'error' in data ? reject(new Error(data.error)) : resolve(data.faces)
      worker.onerror = ({ message }) => reject(new Error(message))
      worker.postMessage(image, image ? [image.data.buffer] : [])
    })
  await ask()
  const expressionsOf = watchExpressions()
  let turn: Promise<unknown> = Promise.resolve()

  return {
    async readFrame(frame) {
      const small = draw(frame, whole(frame), within)
      const scale = frame.width / small.width
      const image = small.getContext('2d')!.getImageData(0, 0, small.width, small.height)
      // One request at a time: a picture may be searched while a camera is open, and answers have no id.
      const answer = turn.then(() => ask(image))
      turn = answer.catch(() => {})
      const faces = (await answer).sort((a, b) => b.box[2] - a.box[2])
      const expressions = expressionsOf(faces[0]?.mesh)
      return {
        text: '',
        faces: faces.map(({ box: [x, y, width, height], rotation }): Face => ({
          ...expressions,
          bounds: {
            origin: { x: x * scale, y: y * scale },
            size: { width: width * scale, height: height * scale },
          },
          yawAngle: inDegrees(rotation?.angle.yaw),
          rollAngle: inDegrees(rotation?.angle.roll),
        })),
      }
    },
    close: () => worker.terminate(),
  }
}
