import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { RegistrationRoutes } from './routes'

export default {
  RegistrationFlow: Coming,
  PlaceSearch: Coming,
} satisfies Screens<RegistrationRoutes>
