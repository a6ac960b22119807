import { most } from './pictureSize'

/** The picture as a JPEG that fits the size the server wants; a small one stays as it is. */
export async function scaleDown(file: Blob): Promise<Blob> {
  const picture = await createImageBitmap(file)
  const scale = Math.min(most.width / picture.width, most.height / picture.height)
  if (scale >= 1) return file
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.width * scale)
  canvas.height = Math.round(picture.height * scale)
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise((resolve) =>
    canvas.toBlob((scaled) => resolve(scaled ?? file), 'image/jpeg', 0.85),
  )
}
