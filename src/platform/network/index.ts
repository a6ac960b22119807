import NetInfo from '@react-native-community/netinfo'
import type { Network } from './types'

// A state that is not known yet counts as no connection.
export const network: Network = {
  isConnected: async () => Boolean((await NetInfo.fetch()).isConnected),
  onChange: (listener) => NetInfo.addEventListener((state) => listener(Boolean(state.isConnected))),
}
