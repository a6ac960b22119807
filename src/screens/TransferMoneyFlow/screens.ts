import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { TransferRoutes } from './routes'

export default {
  TransferMoneySlackSlackScreen: Coming,
} satisfies Screens<TransferRoutes>
