import { MAX_PICTURE_SIZE } from './pictureSize'

/** The picture as a JPEG that fits the size the server wants; one that does already stays as it is. */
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
  // A JPEG has no transparent ground, and would show a black one.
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
