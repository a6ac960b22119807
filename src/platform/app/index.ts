import { reloadAppAsync } from 'expo'
import { AppState, BackHandler } from 'react-native'
import type { App, AppState as State } from './types'

export const app: App = {
  restart: () => void reloadAppAsync(),
  stopLoading() {},
  isOutdated: async () => false,
  exit: () => BackHandler.exitApp(),
  isActive: () => AppState.currentState === 'active',
  onStateChange(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(state as State))
    return () => subscription.remove()
  },
  onBack(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
    return () => subscription.remove()
  },
  splashTime: () => 0,
}
