import { cacheDirectory, deleteAsync } from 'expo-file-system/legacy'
import type { TakenFiles } from './types'

/** Where the camera, the pickers and what changes their pictures put them. */
const folders = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator']

const remove = (folder: string) => deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true })

export const takenFiles: TakenFiles = {
  async discard() {
    await Promise.all(folders.map(remove))
  },
  async discardAll() {
    // iPhones write the pictures of contacts into files.
    await Promise.all([...folders, 'Contacts'].map(remove))
  },
}
