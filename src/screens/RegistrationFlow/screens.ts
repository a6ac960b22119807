import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { ClassicRegistrationRoutes } from './routes'

export default {
  RegistrationStackScreen: Coming,
} satisfies Screens<ClassicRegistrationRoutes>
