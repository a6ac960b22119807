import { loadScreens, type Flow } from '../../navigation/flow'
import type { VoucherPurchaseRecord } from '../../services/digitalVouchers'

export type VoucherRoutes = {
  MainDigitalVouchers: undefined
  /** `category` is the category's `requestId`. */
  ManageLists: { category: string }
  /** `provider` is the provider's `requestId`, `selectedItem` that of the voucher to show first. */
  VoucherDetails: { provider: string; selectedItem?: string }
  DigitalVouchersDetails: { item: VoucherPurchaseRecord }
  DigitalVoucherSearch: undefined
  DigitalVoucherHistory: undefined
}

export const vouchers: Flow<VoucherRoutes> = {
  load: loadScreens('DigitalVouchers'),
  routes: {
    MainDigitalVouchers: {},
    ManageLists: {},
    VoucherDetails: { animationDuration: 350 },
    DigitalVouchersDetails: {},
    DigitalVoucherSearch: {},
    DigitalVoucherHistory: {},
  },
}
