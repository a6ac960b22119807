import type { ReadFrame } from '../camera/readers'
import type { Face } from '../pictures/types'
import { simulatedPhone } from '.'

const straight: Omit<Face, 'bounds'> = {
  yawAngle: 0,
  rollAngle: 0,
  leftEyeOpenProbability: 1,
  rightEyeOpenProbability: 1,
  smilingProbability: 0,
}

const inTheMiddle = ({ width, height }: HTMLCanvasElement): Face['bounds'] => {
  const side = Math.min(width, height) / 2
  const origin = { x: (width - side) / 2, y: (height - side) / 2 }
  return { origin, size: { width: side, height: side } }
}

export const readFrame: ReadFrame = async (frame) => ({
  text: simulatedPhone?.capture?.text ?? '',
  faces: (simulatedPhone?.capture?.faces ?? []).map((face) => ({
    bounds: inTheMiddle(frame),
    ...straight,
    ...face,
  })),
})

async function paint(canvas: HTMLCanvasElement) {
  const { picture, text = '' } = simulatedPhone?.capture ?? {}
  const context = canvas.getContext('2d')!
  if (picture) {
    const image = await createImageBitmap(await (await fetch(picture)).blob())
    const scale = Math.max(canvas.width / image.width, canvas.height / image.height)
    const [width, height] = [image.width * scale, image.height * scale]
    const [x, y] = [(canvas.width - width) / 2, (canvas.height - height) / 2]
    context.drawImage(image, x, y, width, height)
    return
  }
  context.fillStyle = '#8A99B5'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.fillStyle = 'white'
  context.font = '12px monospace'
  text.split('\n').forEach((line, index) => context.fillText(line, 12, 24 + 16 * index))
}

/** The video stream. It has the size of the camera's view, so that `inTheMiddle` is also its middle there. */
export async function openStream({ clientWidth, clientHeight }: HTMLElement) {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: clientWidth, height: clientHeight })
  await paint(canvas)
  const stream = canvas.captureStream(10)
  const timer = setInterval(() => {
    if (stream.active) void paint(canvas)
    else clearInterval(timer)
  }, 100)
  return stream
}
