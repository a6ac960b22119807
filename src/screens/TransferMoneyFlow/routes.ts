import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

export type TransferStackRoutes = {
  /** `selectedPhone` is the receiver's number or alias. */
  TransferMoney: { selectedPhone?: string } | undefined
  Alias: { selectedPhone?: string } | undefined
  IBAN: undefined
  AddFavorite: undefined
}

export type TransferRoutes = {
  TransferMoneySlackSlackScreen: Nested<TransferStackRoutes>
}

export const transfers: Flow<TransferRoutes> = {
  load: loadScreens('TransferMoneyFlow'),
  routes: { TransferMoneySlackSlackScreen: {} },
}
