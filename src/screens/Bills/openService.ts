import type { Navigation } from '../../navigation/routes'
import type { BillerItem, BillerServiceItem } from '../../services/billers'
import { optionsOf } from '../../shared/billers'
import { store } from '../../store/store'
import type { BillStackRoutes } from './routes'

/** Opens the options of a service if it has any, otherwise its bill inquiry. */
export function openService(
  navigation: Navigation<BillStackRoutes>,
  Biller: BillerItem,
  Service: BillerServiceItem,
) {
  const isPrepaid = Service.type === 'Prepaid'
  if (isPrepaid && optionsOf(store.getState(), Service).length)
    navigation.navigate('PrepaidServiceOptions', { Biller, Service })
  else navigation.navigate('BillInquiry', { Biller, Service, type: isPrepaid ? 2 : 1 })
}
