import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { CreditCardRequestStatus } from '../../services/creditCardServices'

/** Pages of the application and its status. */
export type ApplicationRoutes = {
  CreditCardsRevamp: undefined
  EmploymentStatus: undefined
  EligibleCards: undefined
  UploadDocuments: undefined
  DeliveryAddress: undefined
  HearAboutUs: undefined
  Signature: undefined
  RequestSummary: undefined
  CreditCardStatus: { creditCardRequestStatus: CreditCardRequestStatus }
}

/** Entry to the credit cards, and the classic application. */
export type RequestRoutes = {
  RequestCreditCard: undefined
  SalaryAmount: undefined
  CardTypes: undefined
  CardLimit: undefined
  CardReferral: undefined
  MaximumAllowedAge: undefined
  Questionnaire: undefined
}

export type CreditCardRoutes = {
  CreditCardRequestScreen: Nested<RequestRoutes>
  CreditCardRequestRevampSlackScreen: Nested<ApplicationRoutes>
  RequestCreditCard: undefined
}

export const creditCards: Flow<CreditCardRoutes> = {
  load: loadScreens('CreditCards'),
  routes: {
    CreditCardRequestScreen: {},
    CreditCardRequestRevampSlackScreen: { look: 'filled' },
    RequestCreditCard: {},
  },
}
