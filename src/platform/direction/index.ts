import { I18nManager } from 'react-native'
import type { Direction } from './types'

export const direction: Direction = {
  /** React Native's own mirroring is off, since our styles already mirror the layout. */
  set() {
    I18nManager.allowRTL(false)
    I18nManager.forceRTL(false)
  },
}
