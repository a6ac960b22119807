import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import AllServices from './AllServices'
import HomeTabs from './HomeTabs'
import Promotions from './Promotions'
import type { HomeRoutes, TempBasicRoutes } from './routes'
import { TempBasicScreen, TempBasicScreenOffers, TempBasicScreenQR } from './TempBasic'

export default {
  HomeScreen: HomeTabs,
  AllServices,
  Promotions,
  TempBasicStackScreen: stackOf<TempBasicRoutes>({
    TempBasicScreen,
    TempBasicScreenQR,
    TempBasicScreenOffers,
  }),
  TempBasicScreenQR,
} satisfies Screens<HomeRoutes>
