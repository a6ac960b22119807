import { cacheDirectory, deleteAsync } from 'expo-file-system/legacy'
import type { TakenFiles } from './types'

/** Where the camera, the pickers, what changes their pictures, and the phone book's pictures are. */
const folders = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator', 'Contacts']

export const takenFiles: TakenFiles = {
  async discard() {
    for (const folder of folders)
      await deleteAsync(`${cacheDirectory}${folder}`, { idempotent: true })
  },
}
