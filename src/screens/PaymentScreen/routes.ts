import { loadScreens, type Flow } from '../../navigation/flow'
import type { PaymentOf, PaymentScreenParams, PaymentSummaryModel } from '../../payments/descriptor'

export type PayingRoutes = {
  PaymentScreen: PaymentScreenParams
  /** The receipt. */
  PaymentSummary: {
    dataToProcess: PaymentOf<'BillersPostPaid' | 'BillersPrePaid'>
    payment: PaymentSummaryModel
  }
}

export const paying: Flow<PayingRoutes> = {
  load: loadScreens('PaymentScreen'),
  routes: { PaymentScreen: { back: 'disabled' }, PaymentSummary: { back: 'disabled' } },
}
