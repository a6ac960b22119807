import type { LocalizedText } from '../i18n'
import { isAccepted } from '../services/bridge'
import { CrudService } from '../services/CrudService'
import { privateService } from '../services/defineService'
import { itemsOf, rowsOf } from './payloads'
import type { LookupItem } from './registrationLookups'
import { fetchSlice } from './slices'

export type DonationProvider = {
  requestId: string
  name: LocalizedText
  description: LocalizedText
  mainImage: string
  providerColor: string
}
export type DonationService = { name: LocalizedText; mainImage: string }
export type CardRecord = {
  CardNumber: string
  /** "MM/YY" */
  ExpiryDate: string
  NameOnCard: string
  /** "Active" or "Blocked"; anything else is inactive. */
  Status: string
  Program: string
}
/** `ccreqstatus` "2": the holder may apply. */
export type CreditCardRequestInfo = { ccreqstatus?: string; ccreqstatusDesc?: string }

export const fetchCorporateProviders = fetchSlice(
  'corporateProviders',
  'RegistrationFlow/fetchCorporateProviders',
  {
    field: 'corporateProviders',
    initial: [] as DonationProvider[],
    call: () => CrudService.Get<DonationProvider>('DonationProviders'),
    map: itemsOf,
  },
)

export const fetchCorporateServices = fetchSlice(
  'corporateServers',
  'RegistrationFlow/fetchCorporateServices',
  {
    field: 'corporateServices',
    initial: [] as DonationService[],
    call: ({ ProviderRQId }: { ProviderRQId: string }) =>
      CrudService.Get<DonationService>('DonationServices', {}, 0, 1000, ProviderRQId),
    map: itemsOf,
  },
)

const balance = privateService<Record<never, never>, { errorDescriptionField?: string } | null>(
  'RudazaBalance',
  'TPL',
)
export const fetchUserBalance = fetchSlice('userBalance', 'UserInfo/fetchUserBalance', {
  field: 'userBalance',
  // Not a number until the server has told it, so that no amount is refused for exceeding it.
  initial: NaN as number | string,
  call: async () => {
    const reply = await balance()
    if (!reply) throw new Error('No balance came')
    return isAccepted(reply) ? (reply.Data?.errorDescriptionField ?? 0) : '0'
  },
  ofHolder: true,
})

export const fetchAllAreas = fetchSlice('allAreas', 'Cards/fetchAllAreas', {
  field: 'allAreas',
  initial: [] as LookupItem[],
  call: privateService<Record<never, never>, LookupItem[]>('VQ_GetAreas', 'TL'),
  map: rowsOf,
  freshFor24Hours: (rows) => rows,
})

/** Without a record the holder may apply; an empty one only says that no answer came yet. */
export const fetchCreditCardRequestInfo = fetchSlice(
  'creditCardRequestInfo',
  'Cards/fetchCreditCardRequestInfo',
  {
    field: 'CreditCardsRequestInfo',
    initial: {} as CreditCardRequestInfo | null,
    call: privateService<Record<never, never>, CreditCardRequestInfo | null>(
      'VQ_CC_GetRequestsInfo',
      'TL',
    ),
    map: (reply) => reply?.Data ?? null,
    ofHolder: true,
  },
)

type CardsQuery = { Status: string }

const creditCards = privateService<CardsQuery, CardRecord[] | null>('VQ_CC_CardsList', 'TLP')
export const fetchCreditCards = fetchSlice('creditCardsList', 'Cards/fetchCreditCards', {
  field: 'CreditCardsList',
  initial: [] as CardRecord[],
  call: async (query: CardsQuery) => {
    const reply = await creditCards(query)
    if (!reply?.Data) throw new Error('No list of credit cards came')
    return { ...reply, Data: reply.Data }
  },
  map: rowsOf,
  ofHolder: true,
})

const prepaidCards = privateService<CardsQuery, CardRecord[] | null>('RudazaCardsList', 'TLP')
/** A wallet without prepaid cards has no list; an empty one only says that no answer came yet. */
export const fetchRudazaCardsList = fetchSlice('rudazaCardList', 'Cards/fetchRudazaCardsList', {
  field: 'RudazaCardList',
  initial: [] as CardRecord[] | null,
  call: async (query: CardsQuery) => {
    const reply = await prepaidCards(query)
    return reply?.Response === 1 && reply.Data?.length ? reply : null
  },
  map: (reply) => reply?.Data ?? null,
  ofHolder: true,
})
