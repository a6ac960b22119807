/*
 * Pairs both route names of the classic registration with their components, and satisfies checks
 * the pairs against ClassicRegistrationRoutes.
 */
import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import { ResubmissionStackScreen } from './resubmission/ResubmissionStackScreen'
import type { ClassicRegistrationRoutes } from './routes'

export default {
  RegistrationStackScreen: Coming,
  ResubmissionStackScreen,
} satisfies Screens<ClassicRegistrationRoutes>
