import type { Navigation } from '../../navigation/routes'
import type { BillerItem, BillerServiceItem } from '../../services/billers'
import { hasOptions } from '../../shared/billers'
import { useStep } from '../../shared/useStep'
import type { BillStackRoutes } from './routes'

/** Opens the options of a service if it has any, otherwise its bill inquiry. */
export function useService(navigation: Navigation<BillStackRoutes>) {
  const { run } = useStep()
  return (Biller: BillerItem, Service: BillerServiceItem) => {
    if (Service.type !== 'Prepaid')
      return navigation.navigate('BillInquiry', { Biller, Service, type: 1 })
    void run(async ({ ask }) => {
      const isFixed = await ask(hasOptions(Service))
      return () =>
        isFixed
          ? navigation.navigate('PrepaidServiceOptions', { Biller, Service })
          : navigation.navigate('BillInquiry', { Biller, Service, type: 2 })
    })
  }
}
