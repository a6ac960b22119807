import { ImpactFeedbackStyle, impactAsync, notificationAsync } from 'expo-haptics'
import type { Haptics } from './types'

const ignore = () => {}

export const haptics: Haptics = {
  impactLight: () => void impactAsync(ImpactFeedbackStyle.Light).catch(ignore),
  notificationSuccess: () => void notificationAsync().catch(ignore),
}
