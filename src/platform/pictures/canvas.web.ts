import { createFileUrl } from '../takenFiles'
import type { Bounds, Picture, Size } from './types'

export const whole = ({ width, height }: Size): Bounds => ({
  origin: { x: 0, y: 0 },
  size: { width, height },
})

/** Draws a part of a picture, or of a video's current frame, scaled down to fit `within`. */
export function draw(source: CanvasImageSource, { origin, size }: Bounds, within: Size = size) {
  const scale = Math.min(within.width / size.width, within.height / size.height, 1)
  const canvas = document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(size.width * scale))
  canvas.height = Math.max(1, Math.round(size.height * scale))
  const context = canvas.getContext('2d')!
  // Transparent parts would become black: JPEG has none, and the readers ignore them.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(
    source,
    ...([origin.x, origin.y, size.width, size.height] as const),
    ...([0, 0, canvas.width, canvas.height] as const),
  )
  return canvas
}

export async function jpegOf(canvas: HTMLCanvasElement, quality: number) {
  const file = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', quality),
  )
  if (!file) throw new Error('The browser could not keep the picture')
  return file
}

export const savePicture = async (canvas: HTMLCanvasElement): Promise<Picture> => {
  const { width, height } = canvas
  return { uri: createFileUrl(await jpegOf(canvas, 0.92)), width, height }
}
