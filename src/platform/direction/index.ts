import { I18nManager } from 'react-native'
import type { Direction } from './types'

export const direction: Direction = {
  /** The phone must not mirror by itself what our own styles have mirrored already. */
  set() {
    I18nManager.allowRTL(false)
    I18nManager.forceRTL(false)
  },
}
