import { Coming } from '../../navigation/Coming'
import { stackOf } from '../../navigation/stackOf'
import { BillerServices } from './BillerServices'
import { BillersCategories } from './BillersCategories'
import { BillersSearch } from './BillersSearch'
import { BillInquiry } from './BillInquiry'
import { BillsMenu } from './BillsMenu'
import { PrepaidServiceOptions } from './PrepaidServiceOptions'
import type { BillStackRoutes } from './routes'

export const BillersStackScreen = stackOf<BillStackRoutes>({
  Menu: BillsMenu,
  BillersHome: Coming,
  BillersSearch,
  BillersCategories,
  BillerServices,
  PrepaidServiceOptions,
  BillInquiry,
  Favorite: Coming,
  PayAllFavorite: Coming,
  VozaBills: Coming,
  EditFavorites: Coming,
  TalabatBills: Coming,
  ACTBills: Coming,
  ACTAmount: Coming,
  AgEngAssociationBills: Coming,
})
