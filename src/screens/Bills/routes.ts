import type { Flow, Later } from '../../navigation/flow'

export type BillRoutes = {
  BillersStackScreen: Later
  AgEngAssociationBills: Later
  AgEngInquiryCategories: Later
}

export const bills: Flow<BillRoutes> = {
  load: () => import('./screens'),
  routes: {
    BillersStackScreen: {},
    AgEngAssociationBills: {},
    AgEngInquiryCategories: {},
  },
}
