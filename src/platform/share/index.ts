import { Share } from 'react-native'

/** Hands a text to another app of the holder's choice. Rejects where there is no way to choose one. */
export const share = async (message: string) => void (await Share.share({ message }))
