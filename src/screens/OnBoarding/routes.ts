import type { Flow } from '../../navigation/flow'

export type OnBoardingRoutes = { OnBoarding: undefined }

export const onBoarding: Flow<OnBoardingRoutes> = {
  load: () => import('./screens'),
  routes: { OnBoarding: { look: 'filled', back: 'closeApp' } },
}
