import type { Flow, Later } from '../../navigation/flow'

export type VoucherRoutes = {
  MainDigitalVouchers: Later
  ManageLists: Later
  VoucherDetails: Later
  DigitalVouchersDetails: Later
  DigitalVoucherSearch: Later
  DigitalVoucherHistory: Later
}

export const vouchers: Flow<VoucherRoutes> = {
  load: () => import('./screens'),
  routes: {
    MainDigitalVouchers: {},
    ManageLists: {},
    VoucherDetails: { animationDuration: 350 },
    DigitalVouchersDetails: {},
    DigitalVoucherSearch: {},
    DigitalVoucherHistory: {},
  },
}
