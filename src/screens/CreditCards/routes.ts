import { folder, type Flow, type Nested } from '../../navigation/flow'
import type { CreditCardRequestStatus } from '../../services/creditCardServices'

/** The application, page by page, and how it stands. */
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

/** The way into the credit cards, with the earlier questionnaire behind it. */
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
  load: folder('CreditCards'),
  routes: {
    CreditCardRequestScreen: {},
    CreditCardRequestRevampSlackScreen: { look: 'filled' },
    RequestCreditCard: {},
  },
}
