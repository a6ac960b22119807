import type { Haptics } from './types'

// Safari and desktop browsers have no `vibrate`.
const vibrate = (pattern: number | number[]) => void navigator.vibrate?.(pattern)

export const haptics: Haptics = {
  impactLight: () => vibrate(15),
  notificationSuccess: () => vibrate([15, 80, 30]),
}
