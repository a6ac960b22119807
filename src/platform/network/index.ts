import NetInfo from '@react-native-community/netinfo'
import type { Network } from './types'

// By default iPhones ask a public address every minute whether the internet can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false })

// `isConnected` is null while the state isn't known yet, which counts as offline.
export const network: Network = {
  isConnected: async () => Boolean((await NetInfo.fetch()).isConnected),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(Boolean(state.isConnected))),
}
