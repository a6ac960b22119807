import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { BillerItem, BillerServiceItem } from '../../services/billers'
import type { AssociationService, FixedBill } from '../../services/bills'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import type { BillInquiryParams } from '../../shared/billers'

export type BillStackRoutes = {
  Menu: undefined
  BillersHome: undefined
  BillersSearch: undefined
  BillersCategories: undefined
  BillerServices: { biller: BillerItem }
  PrepaidServiceOptions: { Biller: BillerItem; Service: BillerServiceItem }
  BillInquiry: BillInquiryParams
  Favorite: undefined
  PayAllFavorite: { selectedData: FavoriteRecord[] }
  /** A Voza line with `vozaBills`, otherwise one of Mada. */
  VozaBills: { vozaBills?: true; madaBills?: true } | undefined
  EditFavorites: { item: FavoriteRecord }
  TalabatBills: undefined
  ACTBills: undefined
  ACTAmount: { formData: { customerID: string; billNumber: string }; ACTData: FixedBill }
  AgEngAssociationBills: undefined
}

export type BillRoutes = {
  BillersStackScreen: Nested<BillStackRoutes>
  AgEngAssociationBills: undefined
  AgEngInquiryCategories: {
    serviceType: AssociationService['serviceTypeField']
    serviceTypeAr: string
    serviceTypeEn: string
  }
}

export const bills: Flow<BillRoutes> = {
  load: loadScreens('Bills'),
  routes: {
    BillersStackScreen: {},
    AgEngAssociationBills: {},
    AgEngInquiryCategories: {},
  },
}
