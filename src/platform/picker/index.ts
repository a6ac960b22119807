import { getDocumentAsync } from 'expo-document-picker'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  launchImageLibraryAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker'
import { noteFileTaken } from '../takenFiles/flows'
import { MAX_PICTURE_SIZE } from './pictureSize'
import type { PickedFile, Picker } from './types'

const options: ImagePickerOptions = { mediaTypes: ['images'] }

/** Converts a picture to JPEG and scales it down to the size that the server accepts, unless it is 'whole'. */
async function asJpeg(picture: string, size?: 'whole'): Promise<PickedFile> {
  noteFileTaken()
  const within =
    size === 'whole'
      ? undefined
      : { maxWidth: MAX_PICTURE_SIZE.width, maxHeight: MAX_PICTURE_SIZE.height }
  const image = await ImageManipulator.manipulate(picture, within).renderAsync()
  const { uri } = await image.saveAsync({ compress: 0.85, format: SaveFormat.JPEG })
  const { size: bytes } = await (await fetch(uri)).blob()
  return { uri, name: uri.split('/').pop()!, type: 'image/jpeg', size: bytes }
}

const firstOf = async ({ assets }: ImagePickerResult, size?: 'whole') =>
  assets?.[0] ? asJpeg(assets[0].uri, size) : null

export const picker: Picker = {
  pickImage: async (size) => firstOf(await launchImageLibraryAsync(options), size),
  async pickDocument() {
    const { assets } = await getDocumentAsync({ type: ['image/*', 'application/pdf'] })
    const file = assets?.[0]
    if (!file) return null
    noteFileTaken()
    const { uri, name, mimeType: type = 'application/pdf', size } = file
    return type.startsWith('image/') ? { ...(await asJpeg(uri)), name } : { uri, name, type, size }
  },
}
