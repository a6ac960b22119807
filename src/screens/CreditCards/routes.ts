import { folder, type Flow, type Later } from '../../navigation/flow'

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
  load: folder('CreditCards'),
  routes: {
    CreditCardRequestScreen: {},
    CreditCardRequestRevampSlackScreen: { look: 'filled' },
    RequestCreditCard: {},
    CreditCardCvv: {},
    CheckCVVCredit: {},
    ChangePINCreditCard: {},
    CCHistoryDetails: {},
  },
}
