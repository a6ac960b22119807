import type { Screens } from '../../navigation/flow'
import OnBoarding from './OnBoardingScreen'
import type { OnBoardingRoutes } from './routes'

export default { OnBoarding } satisfies Screens<OnBoardingRoutes>
