import { getDocumentAsync } from 'expo-document-picker'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker'
import { most } from './pictureSize'
import type { Picker } from './types'

const options: ImagePickerOptions = { mediaTypes: ['images'] }

/** The picture as a JPEG, as a rule in a size that the server takes. */
async function firstOf({ assets }: ImagePickerResult, size?: 'whole') {
  const picture = assets?.[0]
  if (!picture) return null
  const scale =
    size === 'whole' ? 1 : Math.min(most.width / picture.width, most.height / picture.height, 1)
  const scaled = await ImageManipulator.manipulate(picture.uri)
    .resize({
      width: Math.round(picture.width * scale),
      height: Math.round(picture.height * scale),
    })
    .renderAsync()
  const { uri } = await scaled.saveAsync({ compress: 0.85, format: SaveFormat.JPEG })
  const { size: bytes } = await (await fetch(uri)).blob()
  return { uri, name: uri.split('/').pop()!, type: 'image/jpeg', size: bytes }
}

export const picker: Picker = {
  takePhoto: async () => firstOf(await launchCameraAsync(options)),
  pickImage: async (size) => firstOf(await launchImageLibraryAsync(options), size),
  async pickDocument() {
    const { assets } = await getDocumentAsync({ type: ['image/*', 'application/pdf'] })
    const file = assets?.[0]
    if (!file) return null
    const { uri, name, mimeType, size } = file
    return { uri, name, type: mimeType ?? 'application/pdf', size }
  },
}
