import { folder, type Flow, type Later } from '../../navigation/flow'

export type VoucherRoutes = {
  MainDigitalVouchers: Later
  ManageLists: Later
  VoucherDetails: Later
  DigitalVouchersDetails: Later
  DigitalVoucherSearch: Later
  DigitalVoucherHistory: Later
}

export const vouchers: Flow<VoucherRoutes> = {
  load: folder('DigitalVouchers'),
  routes: {
    MainDigitalVouchers: {},
    ManageLists: {},
    VoucherDetails: { animationDuration: 350 },
    DigitalVouchersDetails: {},
    DigitalVoucherSearch: {},
    DigitalVoucherHistory: {},
  },
}
