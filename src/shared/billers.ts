import type { BillerItem, BillerServiceItem, ServiceOptionItem } from '../services/billers'
import type { FavoriteRecord } from '../services/favouriteRecord'
import {
  fetchBillers,
  fetchBillersCategories,
  fetchBillersServiceOptions,
  fetchBillersServices,
} from '../store/paymentSlices'
import type { AppDispatch, RootState } from '../store/store'

/** Loads the catalogue of billers, unless it is there and less than a day old. */
export const loadBillers = (dispatch: AppDispatch) => [
  dispatch(fetchBillersCategories()),
  dispatch(fetchBillers()),
  dispatch(fetchBillersServices()),
  dispatch(fetchBillersServiceOptions()),
]

type Catalogue = Pick<RootState, 'billers' | 'billersServices' | 'billersServicesOptions'>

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

export const optionsOf = (
  { billersServicesOptions }: Pick<Catalogue, 'billersServicesOptions'>,
  service: BillerServiceItem,
) =>
  billersServicesOptions.billersServicesOptions.filter(
    ({ billerServicesRQid }) => billerServicesRQid === service.requestId,
  )

/** The biller and the service that a kept bill belongs to. */
export function findBiller(
  { billers, billersServices }: Pick<Catalogue, 'billers' | 'billersServices'>,
  favourite: Pick<FavoriteRecord, 'billerId' | 'serviceType'>,
) {
  const biller = billers.billers.find(({ code }) => code === favourite.billerId)
  const service = billersServices.billersServices.find(
    ({ billerRQid, serviceType }) =>
      billerRQid === biller?.requestId && serviceType === favourite.serviceType,
  )
  return biller && service ? { biller, service } : undefined
}

/** What the inquiry of a kept bill is opened with; nothing for what is no longer offered. */
export function billInquiryData(
  catalogue: Catalogue,
  favourite: FavoriteRecord,
): BillInquiryParams | undefined {
  const found = findBiller(catalogue, favourite)
  if (!found) return
  const { biller: Biller, service } = found
  const inquiry = { Biller, billerNumber: favourite.billerNumber }
  if (service.type === 'Postpaid') return { ...inquiry, Service: service, type: 1 }

  const options = optionsOf(catalogue, service)
  if (!options.length) return { ...inquiry, Service: service, type: 2 }
  const option = options.find(({ identifier }) => identifier === favourite.servicesIdentity)
  return option && { ...inquiry, Service: option, type: 3 }
}
