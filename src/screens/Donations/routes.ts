import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { CorporateData } from '../../payments/descriptor'
import type { DonationProvider, DonationService } from '../../services/donations'

export type DonationStackRoutes = {
  COProviders: undefined
  COServices: { providerData: DonationProvider }
  COPaymentForm: { ServiceData: DonationService; providerData: DonationProvider }
  /** The donation that the invitation refers to. */
  InviteFriends: { corporateData?: CorporateData } | undefined
}
export type DonationRoutes = { CorporateSlackScreen: Nested<DonationStackRoutes> }

export const donations: Flow<DonationRoutes> = {
  load: loadScreens('Donations'),
  routes: { CorporateSlackScreen: {} },
}
