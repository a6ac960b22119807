import type { FavoriteRecord } from '../../services/favouriteRecord'
import type { AppDispatch, RootState } from '../../store/store'
import {
  fetchBillers,
  fetchBillersCategories,
  fetchBillersServiceOptions,
  fetchBillersServices,
} from '../../store/paymentSlices'

/** Loads the catalogue of billers, unless it is there and less than a day old. */
export const loadBillers = (dispatch: AppDispatch) => [
  dispatch(fetchBillersCategories()),
  dispatch(fetchBillers()),
  dispatch(fetchBillersServices()),
  dispatch(fetchBillersServiceOptions()),
]

type Catalogue = Pick<RootState, 'billers' | 'billersServices' | 'billersServicesOptions'>

/** The biller and the service that a kept bill belongs to. */
export function findBiller(
  { billers, billersServices }: Pick<Catalogue, 'billers' | 'billersServices'>,
  favourite: FavoriteRecord,
) {
  const biller = billers.billers.find(({ code }) => code === favourite.billerId)
  const service = billersServices.billersServices.find(
    ({ billerRQid, serviceType }) =>
      billerRQid === biller?.requestId && serviceType === favourite.serviceType,
  )
  return biller && service ? { biller, service } : undefined
}

/** What the inquiry of a kept bill is opened with; nothing for what is no longer offered. */
export function inquiryOf(catalogue: Catalogue, favourite: FavoriteRecord) {
  const found = findBiller(catalogue, favourite)
  if (!found) return
  const { biller: Biller, service } = found
  const inquiry = { Biller, billerNumber: favourite.billerNumber }
  if (service.type === 'Postpaid') return { ...inquiry, Service: service, type: 1 }

  const options = catalogue.billersServicesOptions.billersServicesOptions.filter(
    ({ billerServicesRQid }) => billerServicesRQid === service.requestId,
  )
  if (!options.length) return { ...inquiry, Service: service, type: 2 }
  const option = options.find(({ identifier }) => identifier === favourite.servicesIdentity)
  return option && { ...inquiry, Service: option, type: 3 }
}
