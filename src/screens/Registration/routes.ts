import type { Flow, Later } from '../../navigation/flow'

export type RegistrationRoutes = {
  RegistrationFlow: Later
  PlaceSearch: Later
}

export const registration: Flow<RegistrationRoutes> = {
  load: () => import('./screens'),
  routes: {
    RegistrationFlow: {},
    PlaceSearch: {},
  },
}
