import { folder, type Flow, type Nested } from '../../navigation/flow'
import type { MexicoState, RemittanceHistoryItem } from '../../services/remittances'

export type RemittanceStackRoutes = {
  InternationalRemittancesHome: undefined
  Amount: { isFromFavorite?: boolean } | undefined
  RecipientDetails: undefined
  RelationshipDetails: undefined
  IRCountries: undefined
  IRCurrencies: undefined
  IRDeliveryService: undefined
  IRDeliveryTemplate: undefined
  IRStates: undefined
  IRCities: Pick<MexicoState, 'CityData'>
  IRReceipt: undefined
  HistoryTransaction: undefined
  HistoryDetails: { selectItem: RemittanceHistoryItem }
  EditName: { selectItem: RemittanceHistoryItem }
}

export type RemittanceRoutes = {
  InternationalRemittancesSlackScreen: Nested<RemittanceStackRoutes>
}

export const remittance: Flow<RemittanceRoutes> = {
  load: folder('InternationalRemittance'),
  routes: {
    InternationalRemittancesSlackScreen: {},
  },
}
