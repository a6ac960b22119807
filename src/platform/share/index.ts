import { Share } from 'react-native'

/** Opens the system's share dialog with a text. False where there is none, as in some browsers. */
export async function share(message: string) {
  try {
    await Share.share({ message })
    return true
  } catch (failure) {
    // Browsers report a dialog that was closed without sharing as a failure.
    return failure instanceof Error && failure.name === 'AbortError'
  }
}
