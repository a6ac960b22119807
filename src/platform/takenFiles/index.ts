import { cacheDirectory, deleteAsync } from 'expo-file-system/legacy'
import type { TakenFiles } from './types'

/** The cache folders of the camera, the pickers and the image editor. */
const folders = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator']

const remove = (folder: string) => deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true })

export const takenFiles: TakenFiles = {
  async discard() {
    await Promise.all(folders.map(remove))
  },
  async discardAll() {
    // On iPhones the contacts' thumbnails are files too.
    await Promise.all([...folders, 'Contacts'].map(remove))
  },
}
