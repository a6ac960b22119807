import type { Screens } from '../../navigation/flow'
import { RegistrationStackScreen } from './RegistrationStackScreen'
import { ResubmissionStackScreen } from './resubmission/ResubmissionStackScreen'
import type { ClassicRegistrationRoutes } from './routes'

export default {
  RegistrationStackScreen,
  ResubmissionStackScreen,
} satisfies Screens<ClassicRegistrationRoutes>
