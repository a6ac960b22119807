import { bothLanguages, filled, or, record, rows, word, words, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

export const donationProvider = record({
  requestId: filled,
  name: bothLanguages,
  description: words,
  mainImage: word,
  providerColor: word,
})
export type DonationProvider = ReadBy<typeof donationProvider>

export const donationService = record({
  requestId: word,
  name: bothLanguages,
  description: words,
  mainImage: word,
  /** The name that the payment goes by. */
  serviceName: word,
  donationProviders: or(rows(record({ name: bothLanguages })), []),
})
export type DonationService = ReadBy<typeof donationService>

export const getDonationProviders = () => CrudService.Get('DonationProviders', donationProvider)

/** What can be given to a provider, by its `requestId`. */
export const getDonationServices = ({ ProviderRQId }: { ProviderRQId: string }) =>
  CrudService.Get('DonationServices', donationService, {}, 0, 1000, ProviderRQId)
