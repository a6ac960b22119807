import type { UnknownAction } from '@reduxjs/toolkit'
import { getWalletAliases, walletAlias } from '../services/aliases'
import {
  biller,
  billerCategory,
  billerService,
  getBillerCategories,
  getBillers,
  getBillerServices,
  getServiceOptions,
  serviceOption,
  type BillerItem,
} from '../services/billers'
import { or, rows } from '../services/core/read'
import { favourite } from '../services/favouriteRecord'
import { getFavourites } from '../services/favourites'
import { inquireWalletInfo, requiredFields } from '../services/kycInquiry'
import { lookupItem, type LookupItem } from '../services/lookups'
import { getOccasions, occasion } from '../services/moneyRequests'
import {
  getOperationPurposes,
  getParticipants,
  type ParticipantsQuery,
} from '../services/participants'
import { GetRuzOvErivHistory, payMeLink } from '../services/payMeLinks'
import { getTransactions, transaction } from '../services/transactions'
import { getFetchDate } from '../utils/dates'
import {
  dailyList,
  fetchAction,
  fetchSlice,
  forgetTexts,
  mountList,
  troubleOf,
  type Part,
} from './slices'

type ParticipantList = 'mobileParticipants' | 'bankParticipants' | 'corporateParticipants'
type ParticipantsSlice = Record<ParticipantList, LookupItem[]> & {
  loading: boolean
  trouble?: string
  lastFetchDate: string
  /** The id of the latest request for each list. Answers to earlier ones are dropped. */
  waiting?: Partial<Record<ParticipantList, string>>
}

const requestParticipants = fetchAction('RegistrationFlow/fetchParticipants', getParticipants)

const noParticipants = (): ParticipantsSlice => ({
  mobileParticipants: [],
  bankParticipants: [],
  corporateParticipants: [],
  loading: false,
  lastFetchDate: getFetchDate(),
})

function listOf({ ReceiverWalletType, isBank }: ParticipantsQuery): ParticipantList {
  if (ReceiverWalletType !== 'M') return 'corporateParticipants'
  return isBank === '1' ? 'bankParticipants' : 'mobileParticipants'
}

/** One action fetches three lists, and several requests may be pending at the same time. */
function participantsReducer(slice = noParticipants(), action: UnknownAction): ParticipantsSlice {
  const { pending, fulfilled, rejected } = requestParticipants
  if (forgetTexts.match(action)) return noParticipants()
  if (pending.match(action)) {
    const waiting = { ...slice.waiting, [listOf(action.meta.arg)]: action.meta.requestId }
    return { ...slice, loading: true, waiting }
  }
  if (!fulfilled.match(action) && !rejected.match(action)) return slice

  const list = listOf(action.meta.arg)
  if (slice.waiting?.[list] !== action.meta.requestId) return slice
  const { [list]: _, ...waiting } = slice.waiting
  const settled = { ...slice, loading: Object.keys(waiting).length > 0, waiting }
  if (rejected.match(action)) return { ...settled, trouble: troubleOf(action.payload) }
  const participants = action.payload.data
  // A list with a single row offers no choice: keep the last list.
  return participants.length > 1
    ? { ...settled, trouble: undefined, [list]: participants, lastFetchDate: getFetchDate() }
    : { ...settled, trouble: undefined }
}

export const fetchParticipants = Object.assign(requestParticipants, {
  reducerPath: 'participants' as const,
  reducer: participantsReducer,
  known(state: unknown, query: ParticipantsQuery) {
    const list = (state as { participants: ParticipantsSlice }).participants[listOf(query)]
    return list.length ? list : undefined
  },
  reads: {
    mobileParticipants: rows(lookupItem),
    bankParticipants: rows(lookupItem),
    corporateParticipants: rows(lookupItem),
  },
})

mountList(fetchParticipants as unknown as Part)

export const fetchOperationPurposes = fetchSlice(
  'operationPurposes',
  'TransferMoneyFlow/fetchOperationPurposes',
  { field: 'OperationPurposes', data: rows(lookupItem), call: getOperationPurposes, dated: true },
)

export const fetchGetOccasionsList = fetchSlice(
  'getOccasions',
  'RegistrationFlow/fetchGetOccasionsList',
  { field: 'getOccasions', data: rows(occasion), call: () => getOccasions({}), dated: true },
)

export const fetchBillersCategories = dailyList(
  'billersCategories',
  'Billers/fetchBillersCategories',
  'billersCategories',
  billerCategory,
  getBillerCategories,
)
export const fetchBillers = dailyList(
  'billers',
  'Billers/fetchBillers',
  'billers',
  biller,
  getBillers,
)
export const fetchBillersServices = dailyList(
  'billersServices',
  'Billers/fetchBillersServices',
  'billersServices',
  billerService,
  getBillerServices,
)
export const fetchBillersServiceOptions = dailyList(
  'billersServicesOptions',
  'Billers/fetchBillersServiceOptions',
  'billersServicesOptions',
  serviceOption,
  getServiceOptions,
)

const noNotifications = { notifications: [] as BillerItem[], loading: false }

/** Follows the fetch of the billers and has none of its own. */
export const notifications = {
  reducerPath: 'notifications' as const,
  reducer(slice = noNotifications, action: UnknownAction) {
    if (fetchBillers.pending.match(action)) return { ...slice, loading: true }
    if (fetchBillers.fulfilled.match(action)) {
      return { notifications: action.payload.data, loading: false }
    }
    return fetchBillers.rejected.match(action) ? { ...slice, loading: false } : slice
  },
}

mountList(notifications as unknown as Part)

/** The fields of the holder's data that must be updated; null until an answer has come. */
export const fetchWalletInfo = fetchSlice('walletInfo', 'UpdateKYC/fetchWalletInfo', {
  field: 'WalletInfo',
  data: or(requiredFields, null),
  call: inquireWalletInfo,
  ofHolder: true,
})

export const fetchAllFavorite = fetchSlice('favorite', 'MainScreen/fetchAllFavorite', {
  field: 'favorite',
  data: rows(favourite),
  call: getFavourites,
  ofHolder: true,
})

export const fetchWalletAliases = fetchSlice(
  'walletAliases',
  'RegistrationFlow/fetchWalletAliases',
  {
    field: 'WalletAliases',
    data: rows(walletAlias),
    call: () => getWalletAliases(),
    ofHolder: true,
  },
)

export const fetchTransactionsHistory = fetchSlice(
  'transactionHistory',
  'History/fetchTransactionsHistory',
  {
    field: 'TransactionsHistoryList',
    data: rows(transaction),
    call: () => getTransactions(),
    ofHolder: true,
  },
)

export const fetchRuzOvErivHistory = fetchSlice('ruzOvEriv', 'RuzOvEriv/fetchRuzOvErivHistory', {
  field: 'ruzOvErivHistory',
  data: rows(payMeLink),
  call: () => GetRuzOvErivHistory(),
  clears: true,
  ofHolder: true,
})
