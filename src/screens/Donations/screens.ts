import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { COPaymentForm } from './COPaymentForm'
import { COProviders } from './COProviders'
import { COServices } from './COServices'
import { InviteFriends } from './InviteFriends'
import type { DonationRoutes, DonationStackRoutes } from './routes'

export default {
  CorporateSlackScreen: stackOf<DonationStackRoutes>({
    COProviders,
    COServices,
    COPaymentForm,
    InviteFriends,
  }),
} satisfies Screens<DonationRoutes>
