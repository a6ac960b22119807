import type { Flow, Later } from '../../navigation/flow'

export type ClassicRegistrationRoutes = {
  RegistrationStackScreen: Later
}

export const classicRegistration: Flow<ClassicRegistrationRoutes> = {
  load: () => import('./screens'),
  routes: {
    RegistrationStackScreen: {},
  },
}
