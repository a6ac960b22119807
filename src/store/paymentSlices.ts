import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit'
import type { LocalizedText } from '../i18n'
import type { MWResponse } from '../services/bridge'
import { CrudService } from '../services/CrudService'
import { privateService, publicService } from '../services/defineService'
import { httpClient, type RestEnvelope } from '../services/httpClient'
import { inquireWalletInfo, type RequiredFieldsKYC } from '../services/kycInquiry'
import { languageID } from '../services/core/languageID'
import { GetRuzOvErivHistory, type RuzOvErivRecord } from '../services/payMeLinks'
import { codeOf } from '../utils/codeOf'
import { getFetchDate } from '../utils/dates'
import { acceptedRowsOf, contentOf, itemsOf, replyOf, rowsOf } from './payloads'
import type { LookupItem } from './registrationLookups'
import { fetchSlice } from './slices'

export type FavoriteRecord = {
  requestId?: string
  favoriteContent: string
  billName: string
  billerId: string
  billerNumber: string
  serviceType: string
  /** "1" mobile number, "2" bill, "3" merchant, "4" IBAN */
  favType: string
  billerName: string
  servicesIdentity: string
}
export type Occasion = { ID: string; Desc: string }
export type BillerCategoryItem = {
  id: string | number
  code: string
  name: LocalizedText
  requestId: string
}
export type BillerItem = {
  code: string
  name: LocalizedText
  requestId: string
  categoryRQid: string
  categories?: BillerCategoryItem[]
}
export type BillerServiceItem = {
  requestId: string
  billerRQid: string
  name: LocalizedText
  /** "Prepaid" or "Postpaid" */
  type: string
  serviceType: string
  billingNoRequired: boolean
  billers?: BillerItem[]
}
export type ServiceOptionItem = {
  billerServicesRQid: string
  name: LocalizedText
  identifier: string
  billerServices?: BillerServiceItem[]
}
export type WalletAlias = {
  /** "Alias" for a text; anything else is the mobile number. */
  AliasType: string
  Alias: string
  /** "Yes" or "No" */
  IsDefault: string
}
export type TransactionRecord = {
  Description: string
  /** Month first, "MM/DD/YYYY", followed by a time. */
  EntryDate: string
  TransactionAmount: string
  TransactionReference: string
  POS: string
}

type Receivers = {
  ReceiverWalletID?: string
  /** "M" for people and banks, "C" for companies */
  ReceiverWalletType: string
  /** A transaction type such as "205=>TransferMoneyIndividual" */
  TransactionType: string
}
type ParticipantsQuery = Receivers & { isBank: string }

const receiverParams = ({
  ReceiverWalletID = '',
  ReceiverWalletType,
  TransactionType,
}: Receivers) => ({
  ReceiverWalletID,
  ReceiverWalletType,
  TransID: codeOf(TransactionType),
})

type ParticipantList = 'mobileParticipants' | 'corporateParticipants'
type ParticipantsSlice = Record<ParticipantList, LookupItem[]> & {
  loading: boolean
  lastFetchDate: string
  /** The latest dispatch for each list: a late reply to an earlier one is dropped. */
  waiting?: Partial<Record<ParticipantList, string>>
}

const participantsOf = privateService<
  ReturnType<typeof receiverParams> & { isBank: string },
  LookupItem[]
>('VQ_GetParticipants', 'TL')
const requestParticipants = createAsyncThunk(
  'RegistrationFlow/fetchParticipants',
  (query: ParticipantsQuery) => participantsOf({ ...receiverParams(query), isBank: query.isBank }),
)

const noParticipants = (): ParticipantsSlice => ({
  mobileParticipants: [],
  corporateParticipants: [],
  loading: false,
  lastFetchDate: getFetchDate(),
})

/** One action fills two lists, which may be under way at the same time. */
function participantsReducer(slice = noParticipants(), action: UnknownAction): ParticipantsSlice {
  const { pending, fulfilled, rejected } = requestParticipants
  if (!pending.match(action) && !fulfilled.match(action) && !rejected.match(action)) return slice

  const { arg, requestId } = action.meta
  const list = arg.ReceiverWalletType === 'M' ? 'mobileParticipants' : 'corporateParticipants'
  if (pending.match(action)) {
    return { ...slice, loading: true, waiting: { ...slice.waiting, [list]: requestId } }
  }
  if (slice.waiting?.[list] !== requestId) return slice
  const { [list]: _, ...waiting } = slice.waiting
  const settled = { ...slice, loading: Object.keys(waiting).length > 0, waiting }
  const rows = fulfilled.match(action) ? acceptedRowsOf(action.payload) : []
  // A single row is no choice to offer: the last list stays, as after a refusal.
  return rows.length > 1 ? { ...settled, [list]: rows, lastFetchDate: getFetchDate() } : settled
}

export const fetchParticipants = Object.assign(requestParticipants, {
  reducerPath: 'participants' as const,
  reducer: participantsReducer,
})

const purposesOf = privateService<ReturnType<typeof receiverParams>, LookupItem[]>(
  'VQ_GetOperationPurposes',
  'TL',
)
export const fetchOperationPurposes = fetchSlice(
  'operationPurposes',
  'TransferMoneyFlow/fetchOperationPurposes',
  {
    field: 'OperationPurposes',
    initial: [] as LookupItem[],
    call: (query: Receivers) => purposesOf(receiverParams(query)),
    map: rowsOf,
    dated: true,
  },
)

const occasionsOf = publicService<{ LanguageID: string }, Occasion[]>('VQ_TR_GetOccasionsList')
export const fetchGetOccasionsList = fetchSlice(
  'getOccasions',
  'RegistrationFlow/fetchGetOccasionsList',
  {
    field: 'getOccasions',
    initial: [] as Occasion[],
    call: () => occasionsOf({ LanguageID: languageID() }),
    map: rowsOf,
    dated: true,
  },
)

/** The catalogue of billers: each level is fetched whole and searched on the phone. */
const catalogue = <Key extends string, Row>(
  action: string,
  key: Key,
  entity: string,
  initial: Row[],
  pageSize = 2000,
  selector = '-1',
) =>
  fetchSlice(key, `Billers/${action}`, {
    field: key,
    initial,
    call: async () => itemsOf(await CrudService.Get<Row>(entity, {}, 0, pageSize, '', selector)),
    freshFor24Hours: (rows) => rows,
  })

export const fetchBillersCategories = catalogue(
  'fetchBillersCategories',
  'billersCategories',
  'Categories',
  [] as BillerCategoryItem[],
  1000,
  '',
)
export const fetchBillers = catalogue('fetchBillers', 'billers', 'Billers', [] as BillerItem[])
export const fetchBillersServices = catalogue(
  'fetchBillersServices',
  'billersServices',
  'BillerServices',
  [] as BillerServiceItem[],
)
export const fetchBillersServiceOptions = catalogue(
  'fetchBillersServiceOptions',
  'billersServicesOptions',
  'ServiceOptions',
  [] as ServiceOptionItem[],
)

const noNotifications = { notifications: [] as BillerItem[], loading: false }

/** Has no fetch of its own: it follows that of the billers. */
export const notifications = {
  reducerPath: 'notifications' as const,
  reducer(slice = noNotifications, action: UnknownAction) {
    if (fetchBillers.pending.match(action)) return { ...slice, loading: true }
    if (fetchBillers.fulfilled.match(action)) {
      return { notifications: action.payload, loading: false }
    }
    return fetchBillers.rejected.match(action) ? { ...slice, loading: false } : slice
  },
}

export const fetchWalletInfo = fetchSlice('walletInfo', 'UpdateKYC/fetchWalletInfo', {
  field: 'WalletInfo',
  initial: {} as Partial<MWResponse<RequiredFieldsKYC>>,
  call: inquireWalletInfo,
  map: replyOf,
  ofHolder: true,
})

export const fetchAllFavorite = fetchSlice('favorite', 'MainScreen/fetchAllFavorite', {
  field: 'favorite',
  initial: [] as FavoriteRecord[],
  call: async () =>
    contentOf(
      await httpClient.get<RestEnvelope<FavoriteRecord[] | null>>(
        'ApplicationUser/GetFromFavorite',
      ),
      [],
    ),
  ofHolder: true,
})

export const fetchWalletAliases = fetchSlice(
  'walletAliases',
  'RegistrationFlow/fetchWalletAliases',
  {
    field: 'WalletAliases',
    initial: {} as Partial<MWResponse<WalletAlias[]>>,
    call: privateService<Record<never, never>, WalletAlias[]>('VQ_GetWalletAliases', 'TL'),
    map: replyOf,
    ofHolder: true,
  },
)

export const fetchTransactionsHistory = fetchSlice(
  'transactionHistory',
  'History/fetchTransactionsHistory',
  {
    field: 'TransactionsHistoryList',
    initial: [] as TransactionRecord[],
    call: privateService<Record<string, unknown>, TransactionRecord[]>(
      'VQ_TransHistoryPOST',
      'TLP',
    ),
    map: rowsOf,
    ofHolder: true,
  },
)

export const fetchRuzOvErivHistory = fetchSlice('ruzOvEriv', 'RuzOvEriv/fetchRuzOvErivHistory', {
  field: 'ruzOvErivHistory',
  initial: [] as RuzOvErivRecord[],
  call: async () => acceptedRowsOf(await GetRuzOvErivHistory()),
  clears: true,
  ofHolder: true,
})
