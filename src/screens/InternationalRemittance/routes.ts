import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { RemittanceHistoryItem } from '../../services/remittances'

export type RemittanceStackRoutes = {
  InternationalRemittancesHome: undefined
  Amount: undefined
  RecipientDetails: undefined
  RelationshipDetails: undefined
  IRCountries: undefined
  IRCurrencies: undefined
  IRDeliveryService: undefined
  IRDeliveryTemplate: undefined
  IRStates: undefined
  IRCities: undefined
  IRReceipt: undefined
  HistoryTransaction: undefined
  HistoryDetails: { selectItem: RemittanceHistoryItem }
  EditName: { selectItem: RemittanceHistoryItem }
}

export type RemittanceRoutes = {
  InternationalRemittancesSlackScreen: Nested<RemittanceStackRoutes>
}

export const remittance: Flow<RemittanceRoutes> = {
  load: loadScreens('InternationalRemittance'),
  routes: {
    InternationalRemittancesSlackScreen: {},
  },
}
