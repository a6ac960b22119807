import { MAX_PICTURE_SIZE } from './pictureSize'

/** Converts a picture to a JPEG of the size that the server accepts. One that fits already is returned. */
export async function scaleDown(file: Blob): Promise<Blob> {
  const picture = await createImageBitmap(file)
  const scale = Math.min(
    MAX_PICTURE_SIZE.width / picture.width,
    MAX_PICTURE_SIZE.height / picture.height,
    1,
  )
  if (scale === 1 && file.type === 'image/jpeg') return file
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.width * scale)
  canvas.height = Math.round(picture.height * scale)
  const context = canvas.getContext('2d')!
  // JPEG has no transparency: transparent parts would become black.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      (scaled) => (scaled ? resolve(scaled) : reject(new Error('The picture was not kept'))),
      'image/jpeg',
      0.85,
    ),
  )
}
