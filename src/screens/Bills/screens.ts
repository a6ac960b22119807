import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import { BillersStackScreen } from './BillersStackScreen'
import type { BillRoutes } from './routes'

export default {
  BillersStackScreen,
  AgEngAssociationBills: Coming,
  AgEngInquiryCategories: Coming,
} satisfies Screens<BillRoutes>
