import type { Screens } from '../../navigation/flow'
import { RegistrationFlow } from './RegistrationFlow'
import type { RegistrationRoutes } from './routes'

export default {
  RegistrationFlow,
} satisfies Screens<RegistrationRoutes>
