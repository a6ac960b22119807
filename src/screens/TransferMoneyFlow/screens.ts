import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { fillFavoriteAccount } from '../../store/flowForms'
import { AddFavoriteIBAN } from './AddFavoriteIBAN'
import { Alias } from './Alias'
import { IBAN } from './IBAN'
import type { TransferRoutes, TransferStackRoutes } from './routes'
import { TransferMoney } from './TransferMoney'

export default {
  TransferMoneySlackSlackScreen: stackOf<TransferStackRoutes>(
    { TransferMoney, Alias, IBAN, AddFavorite: AddFavoriteIBAN },
    { draft: fillFavoriteAccount },
  ),
} satisfies Screens<TransferRoutes>
