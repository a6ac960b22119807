import { folder, type Flow, type Later } from '../../navigation/flow'

export type BillRoutes = {
  BillersStackScreen: Later
  AgEngAssociationBills: Later
  AgEngInquiryCategories: Later
}

export const bills: Flow<BillRoutes> = {
  load: folder('Bills'),
  routes: {
    BillersStackScreen: {},
    AgEngAssociationBills: {},
    AgEngInquiryCategories: {},
  },
}
