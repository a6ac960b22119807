import {
  bothLanguages,
  nonEmptyText,
  or,
  record,
  rows,
  optionalText,
  optionalBothLanguages,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

export const donationProvider = record({
  requestId: nonEmptyText,
  name: bothLanguages,
  description: optionalBothLanguages,
  mainImage: optionalText,
  providerColor: optionalText,
})
export type DonationProvider = ReadBy<typeof donationProvider>

export const donationService = record({
  requestId: optionalText,
  name: bothLanguages,
  description: optionalBothLanguages,
  mainImage: optionalText,
  /** The service name that the payment is sent with. */
  serviceName: optionalText,
  donationProviders: or(rows(record({ name: bothLanguages })), []),
})
export type DonationService = ReadBy<typeof donationService>

export const getDonationProviders = () => CrudService.Get('DonationProviders', donationProvider)

/** The donation services of a provider, by its `requestId`. */
export const getDonationServices = ({ ProviderRQId }: { ProviderRQId: string }) =>
  CrudService.Get('DonationServices', donationService, {}, 0, 1000, ProviderRQId)
