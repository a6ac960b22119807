import type { Flow, Later } from '../../navigation/flow'

export type CreditCardRoutes = {
  CreditCardRequestScreen: Later
  CreditCardRequestRevampSlackScreen: Later
  RequestCreditCard: Later
  CreditCardCvv: Later
  CheckCVVCredit: Later
  ChangePINCreditCard: Later
  CCHistoryDetails: Later
}

export const creditCards: Flow<CreditCardRoutes> = {
  load: () => import('./screens'),
  routes: {
    CreditCardRequestScreen: {},
    CreditCardRequestRevampSlackScreen: {},
    RequestCreditCard: {},
    CreditCardCvv: {},
    CheckCVVCredit: {},
    ChangePINCreditCard: {},
    CCHistoryDetails: {},
  },
}
