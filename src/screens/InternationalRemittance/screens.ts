import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { fillIRSettings } from '../../store/flowForms'
import { Amount } from './Amount'
import { EditName } from './EditName'
import { HistoryDetails } from './HistoryDetails'
import { HistoryTransaction } from './HistoryTransaction'
import { InternationalRemittancesHome } from './InternationalRemittancesHome'
import { IRDeliveryTemplate } from './IRDeliveryTemplate'
import { IRReceipt } from './IRReceipt'
import { IRCities, IRCountries, IRCurrencies, IRDeliveryService, IRStates } from './destination'
import { RecipientDetails } from './RecipientDetails'
import { RelationshipDetails } from './RelationshipDetails'
import type { RemittanceRoutes, RemittanceStackRoutes } from './routes'

export default {
  InternationalRemittancesSlackScreen: stackOf<RemittanceStackRoutes>(
    {
      InternationalRemittancesHome,
      Amount,
      RecipientDetails,
      RelationshipDetails,
      IRCountries,
      IRCurrencies,
      IRDeliveryService,
      IRDeliveryTemplate,
      IRStates,
      IRCities,
      IRReceipt,
      HistoryTransaction,
      HistoryDetails,
      EditName,
    },
    { draft: fillIRSettings },
  ),
} satisfies Screens<RemittanceRoutes>
