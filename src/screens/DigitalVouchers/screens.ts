import type { Screens } from '../../navigation/flow'
import DigitalVoucherHistory from './DigitalVoucherHistory'
import DigitalVoucherSearch from './DigitalVoucherSearch'
import DigitalVouchersDetails from './DigitalVouchersDetails'
import MainDigitalVouchers from './MainDigitalVouchers'
import ManageLists from './ManageLists'
import type { VoucherRoutes } from './routes'
import VoucherDetails from './VoucherDetails'

export default {
  MainDigitalVouchers,
  ManageLists,
  VoucherDetails,
  DigitalVouchersDetails,
  DigitalVoucherSearch,
  DigitalVoucherHistory,
} satisfies Screens<VoucherRoutes>
