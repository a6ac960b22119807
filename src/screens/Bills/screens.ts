import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { BillRoutes } from './routes'

export default {
  BillersStackScreen: Coming,
  AgEngAssociationBills: Coming,
  AgEngInquiryCategories: Coming,
} satisfies Screens<BillRoutes>
