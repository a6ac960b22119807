import { stackOf } from '../../navigation/stackOf'
import { ACTAmount } from './ACTAmount'
import { ACTBills } from './ACTBills'
import { AgEngAssociationBills } from './AgEngAssociationBills'
import { BillerServices } from './BillerServices'
import { BillersCategories } from './BillersCategories'
import { BillersHome } from './BillersHome'
import { BillersSearch } from './BillersSearch'
import { BillInquiry } from './BillInquiry'
import { BillsMenu } from './BillsMenu'
import { EditFavorites } from './EditFavorites'
import { Favorite } from './Favorite'
import { PayAllFavorite } from './PayAllFavorite'
import { PrepaidServiceOptions } from './PrepaidServiceOptions'
import type { BillStackRoutes } from './routes'
import { TalabatBills } from './TalabatBills'
import { VozaBills } from './VozaBills'

export const BillersStackScreen = stackOf<BillStackRoutes>({
  Menu: BillsMenu,
  BillersHome,
  BillersSearch,
  BillersCategories,
  BillerServices,
  PrepaidServiceOptions,
  BillInquiry,
  Favorite,
  PayAllFavorite,
  VozaBills,
  EditFavorites,
  TalabatBills,
  ACTBills,
  ACTAmount,
  AgEngAssociationBills,
})
