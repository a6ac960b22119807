import { draw, jpegOf, whole } from '../pictures/canvas'
import { createFileUrl } from '../takenFiles'
import { MAX_PICTURE_SIZE } from './pictureSize'
import type { PickedFile, Picker } from './types'

function choose(accept: string) {
  const input = document.createElement('input')
  Object.assign(input, { type: 'file', accept, hidden: true })
  // Some browsers never send events to an input that is not in the document.
  document.body.append(input)
  return new Promise<File | undefined>((resolve) => {
    input.onchange = () => resolve(input.files?.[0])
    input.oncancel = () => resolve(undefined)
    input.click()
  }).finally(() => input.remove())
}

const describe = (file: Blob, name: string): PickedFile => ({
  uri: createFileUrl(file),
  name,
  type: file.type,
  size: file.size,
})

/** Converts a picture to a JPEG of the size that the server accepts, unless it is one already. */
async function describePicture(file: File) {
  const picture = await createImageBitmap(file)
  const { width, height } = MAX_PICTURE_SIZE
  const fits = picture.width <= width && picture.height <= height
  if (fits && file.type === 'image/jpeg') return describe(file, file.name)
  const jpeg = await jpegOf(draw(picture, whole(picture), MAX_PICTURE_SIZE), 0.85)
  return describe(jpeg, file.name.replace(/\.\w+$/, '') + '.jpg')
}

export const picker: Picker = {
  async pickImage(size) {
    const file = await choose('image/*')
    if (!file) return null
    return size === 'whole' ? describe(file, file.name) : describePicture(file)
  },
  async pickDocument() {
    const file = await choose('image/*,application/pdf')
    if (!file) return null
    if (file.type.startsWith('image/')) return describePicture(file)
    // `accept` is only a filter: the holder can switch the file dialog to all files.
    if (file.type !== 'application/pdf') throw new Error('No picture and no PDF')
    return describe(file, file.name)
  },
}
