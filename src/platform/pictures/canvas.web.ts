import { createFileUrl } from '../takenFiles'
import type { Bounds, Picture, Size } from './types'

/** Draws a part of a picture, or of a video's current frame, scaled down to fit `within`. */
export function draw(source: CanvasImageSource, { origin, size }: Bounds, within: Size = size) {
  const scale = Math.min(within.width / size.width, within.height / size.height, 1)
  const canvas = document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(size.width * scale))
  canvas.height = Math.max(1, Math.round(size.height * scale))
  const context = canvas.getContext('2d')!
  context.drawImage(
    source,
    ...([origin.x, origin.y, size.width, size.height] as const),
    ...([0, 0, canvas.width, canvas.height] as const),
  )
  return canvas
}

export const savePicture = async (canvas: HTMLCanvasElement): Promise<Picture> => {
  const { width, height } = canvas
  const file = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', 0.92),
  )
  if (!file) throw new Error('The browser could not keep the picture')
  return { uri: createFileUrl(file), width, height }
}
