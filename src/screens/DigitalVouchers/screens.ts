import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { VoucherRoutes } from './routes'

export default {
  MainDigitalVouchers: Coming,
  ManageLists: Coming,
  VoucherDetails: Coming,
  DigitalVouchersDetails: Coming,
  DigitalVoucherSearch: Coming,
  DigitalVoucherHistory: Coming,
} satisfies Screens<VoucherRoutes>
