import type { BillerItem, BillerServiceItem, ServiceOptionItem } from '../services/billers'
import type { FavoriteRecord } from '../services/favouriteRecord'
import {
  fetchBillers,
  fetchBillersCategories,
  fetchBillersServiceOptions,
  fetchBillersServices,
} from '../store/paymentSlices'
import type { AppDispatch } from '../store/store'

/** Loads the catalogue of billers, unless it is there and less than a day old. */
export const loadBillers = (dispatch: AppDispatch) => [
  dispatch(fetchBillersCategories()),
  dispatch(fetchBillers()),
  dispatch(fetchBillersServices()),
  dispatch(fetchBillersServiceOptions()),
]

/** The store's state, of which the catalogue is read as far as it is there. */
type State = unknown

/** What the inquiry of a bill is opened with. */
export type BillInquiryParams = {
  Biller: BillerItem
  /** Filled in for a bill that the holder has kept. */
  billerNumber?: string
} & (
  | {
      /** 1 is billed afterwards; for 2 the holder says how much to pay in advance. */
      type: 1 | 2
      Service: BillerServiceItem
    }
  | {
      /** One of the choices that a service is sold in. */
      type: 3
      Service: ServiceOptionItem
    }
)

export const optionsOf = (state: State, service: BillerServiceItem) =>
  (fetchBillersServiceOptions.known(state) ?? []).filter(
    ({ billerServicesRQid }) => billerServicesRQid === service.requestId,
  )

/** The biller and the service that a kept bill belongs to. */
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

/** What the inquiry of a kept bill is opened with; nothing for what is no longer offered. */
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
