import { Share } from 'react-native'

/** Opens the system's share dialog with a text. Rejects in browsers that have no such dialog. */
export const share = async (message: string) => void (await Share.share({ message }))
