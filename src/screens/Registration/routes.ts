import { folder, type Flow, type Later } from '../../navigation/flow'

export type RegistrationRoutes = {
  RegistrationFlow: Later
  PlaceSearch: Later
}

export const registration: Flow<RegistrationRoutes> = {
  load: folder('Registration'),
  routes: {
    RegistrationFlow: { look: 'filled' },
    PlaceSearch: {},
  },
}
