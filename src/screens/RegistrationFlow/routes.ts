import { folder, type Flow, type Later } from '../../navigation/flow'

export type ClassicRegistrationRoutes = {
  RegistrationStackScreen: Later
}

export const classicRegistration: Flow<ClassicRegistrationRoutes> = {
  load: folder('RegistrationFlow'),
  routes: {
    RegistrationStackScreen: {},
  },
}
