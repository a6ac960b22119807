import type { Screens } from '../../navigation/flow'
import { AgEngAssociationBills } from './AgEngAssociationBills'
import { AgEngInquiryCategories } from './AgEngInquiryCategories'
import { BillersStackScreen } from './BillersStackScreen'
import type { BillRoutes } from './routes'

export default {
  BillersStackScreen,
  AgEngAssociationBills,
  AgEngInquiryCategories,
} satisfies Screens<BillRoutes>
