import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { CreditCardRoutes } from './routes'

export default {
  CreditCardRequestScreen: Coming,
  CreditCardRequestRevampSlackScreen: Coming,
  RequestCreditCard: Coming,
  CreditCardCvv: Coming,
  CheckCVVCredit: Coming,
  ChangePINCreditCard: Coming,
  CCHistoryDetails: Coming,
} satisfies Screens<CreditCardRoutes>
