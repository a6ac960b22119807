import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { RequestRoutes } from './routes'

export default {
  TransferRequestStackScreen: Coming,
  RuzOvErivStackScreen: Coming,
} satisfies Screens<RequestRoutes>
