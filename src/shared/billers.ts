import type { BillerItem, BillerServiceItem, ServiceOptionItem } from '../services/billers'
import type { FavoriteRecord } from '../services/favouriteRecord'
import {
  fetchBillers,
  fetchBillersCategories,
  fetchBillersServiceOptions,
  fetchBillersServices,
} from '../store/paymentSlices'
import type { AppDispatch } from '../store/store'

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

export const optionsOf = (state: State, service: BillerServiceItem) =>
  (fetchBillersServiceOptions.known(state) ?? []).filter(
    ({ billerServicesRQid }) => billerServicesRQid === service.requestId,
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

/** The parameters for the inquiry of a saved bill; undefined if it is no longer offered. */
export function billInquiryData(
  state: State,
  favourite: FavoriteRecord,
): BillInquiryParams | undefined {
  const found = findBiller(state, favourite)
  if (!found) return
  const { biller: Biller, service } = found
  const inquiry = { Biller, billerNumber: favourite.billerNumber }
  if (service.type === 'Postpaid') return { ...inquiry, Service: service, type: 1 }

  const options = optionsOf(state, service)
  if (!options.length) return { ...inquiry, Service: service, type: 2 }
  const option = options.find(({ identifier }) => identifier === favourite.servicesIdentity)
  return option && { ...inquiry, Service: option, type: 3 }
}
