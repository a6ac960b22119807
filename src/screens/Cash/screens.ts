import type { Screens } from '../../navigation/flow'
import { CashInStackScreen, CashOutStackScreen } from './cashStacks'
import type { CashRoutes } from './routes'

export default { CashInStackScreen, CashOutStackScreen } satisfies Screens<CashRoutes>
