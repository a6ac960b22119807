import { t } from '../i18n'
import type { BillerItem, BillerServiceItem, ServiceOptionItem } from '../services/billers'
import { done, mapAnswer, refused, type Answer } from '../services/core/answer'
import type { FavoriteRecord } from '../services/favouriteRecord'
import {
  fetchBillers,
  fetchBillersCategories,
  fetchBillersServiceOptions,
  fetchBillersServices,
} from '../store/paymentSlices'
import type { StoreCall } from '../store/slices'
import { store, type AppDispatch } from '../store/store'

/** Loads the catalogue of billers, unless the store has one that is less than a day old. */
export const loadBillers = (dispatch: AppDispatch) => [
  dispatch(fetchBillersCategories()),
  dispatch(fetchBillers()),
  dispatch(fetchBillersServices()),
  dispatch(fetchBillersServiceOptions()),
]

/** The store's state, with the catalogue as far as it is loaded. */
type State = unknown

/** The parameters of a bill's inquiry. */
export type BillInquiryParams = {
  Biller: BillerItem
  /** Set for a saved bill. */
  billerNumber?: string
} & (
  | {
      /** 1 is a postpaid service, 2 a prepaid service for which the holder types an amount. */
      type: 1 | 2
      Service: BillerServiceItem
    }
  | {
      /** 3 is a prepaid service with fixed options, such as vouchers. `Service` is the chosen option. */
      type: 3
      Service: ServiceOptionItem
    }
)

/** The biller and the service of a saved bill. */
export function findBiller(
  state: State,
  favourite: Pick<FavoriteRecord, 'billerId' | 'serviceType'>,
) {
  const biller = fetchBillers.known(state)?.find(({ code }) => code === favourite.billerId)
  const service = fetchBillersServices
    .known(state)
    ?.find(
      ({ billerRQid, serviceType }) =>
        billerRQid === biller?.requestId && serviceType === favourite.serviceType,
    )
  return biller && service ? { biller, service } : undefined
}

const optionsOf = (state: State, service: BillerServiceItem) =>
  fetchBillersServiceOptions
    .known(state)
    ?.filter(({ billerServicesRQid }) => billerServicesRQid === service.requestId)

type CatalogueList = (() => StoreCall<unknown>) & {
  known(state: State): unknown
  refetch: () => StoreCall<unknown>
  isYoungerThan(ms: number): boolean
}

/** What is missing in a list of this age isn't offered. */
const TEN_MINUTES = 600_000

/**
 * Finds something in the catalogue, or undefined if it isn't offered. Its lists are kept for a day, so they are
 * fetched again before that counts.
 */
async function lookUp<Found>(
  lists: CatalogueList[],
  find: (state: State) => Found | undefined,
): Promise<Answer<Found | undefined>> {
  const known = find(store.getState())
  if (known) return done(known)
  const answers = await Promise.all(
    lists.map((list) => store.dispatch(list.isYoungerThan(TEN_MINUTES) ? list() : list.refetch())),
  )
  const state = store.getState()
  const found = find(state)
  if (found) return done(found)
  const trouble = answers.find((answer) => answer.outcome !== 'done')
  if (trouble) return trouble
  // A language switch drops the lists that are being fetched: nothing has been looked up then.
  const isRead = lists.every((list) => list.known(state))
  return isRead ? done(undefined) : lookUp(lists, find)
}

/** Whether a prepaid service has fixed options. Otherwise the holder types an amount. */
export async function hasOptions(service: BillerServiceItem) {
  const answer = await lookUp(
    [fetchBillersServiceOptions],
    (state) => !!optionsOf(state, service)?.length || undefined,
  )
  return mapAnswer(answer, Boolean)
}

/** The parameters for the inquiry of a saved bill. Refused if the bill is no longer offered. */
export async function findInquiry(bill: FavoriteRecord): Promise<Answer<BillInquiryParams>> {
  const notOffered = refused(t('Bills.NotOffered'))
  const found = await lookUp([fetchBillers, fetchBillersServices], (state) =>
    findBiller(state, bill),
  )
  if (found.outcome !== 'done') return found
  if (!found.data) return notOffered
  const { biller: Biller, service } = found.data
  const inquiry = { Biller, billerNumber: bill.billerNumber }
  if (service.type === 'Postpaid') return done({ ...inquiry, Service: service, type: 1 })

  const isFixed = await hasOptions(service)
  if (isFixed.outcome !== 'done') return isFixed
  if (!isFixed.data) return done({ ...inquiry, Service: service, type: 2 })
  const option = await lookUp([fetchBillersServiceOptions], (state) =>
    optionsOf(state, service)?.find(({ identifier }) => identifier === bill.servicesIdentity),
  )
  if (option.outcome !== 'done') return option
  return option.data ? done({ ...inquiry, Service: option.data, type: 3 }) : notOffered
}
