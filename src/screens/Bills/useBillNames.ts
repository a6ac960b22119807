import { shallowEqual } from 'react-redux'
import { localized } from '../../i18n'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { findBiller } from '../../shared/billers'
import { useAppSelector } from '../../store/store'

/** The names of a saved bill's biller and service, taken from the bill until the catalogue is loaded. */
export function useBillNames(bill: FavoriteRecord) {
  const found = useAppSelector((state) => findBiller(state, bill), shallowEqual)
  return {
    biller: localized(found?.biller.name) || bill.billerName,
    service: localized(found?.service.name) || bill.serviceType,
  }
}
