import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { fillCreditCardApplication, fillRequestCreditCard } from '../../store/flowForms'
import { CreditCardsRevamp } from './application/CreditCardsRevamp'
import { CreditCardStatus } from './application/CreditCardStatus'
import { DeliveryAddress } from './application/DeliveryAddress'
import { EligibleCards } from './application/EligibleCards'
import { EmploymentStatus } from './application/EmploymentStatus'
import { HearAboutUs } from './application/HearAboutUs'
import { RequestSummary } from './application/RequestSummary'
import { Signature } from './application/Signature'
import { UploadDocuments } from './application/UploadDocuments'
import { CardLimit } from './questionnaire/CardLimit'
import { CardReferral } from './questionnaire/CardReferral'
import { CardTypes } from './questionnaire/CardTypes'
import { MaximumAllowedAge } from './questionnaire/MaximumAllowedAge'
import { Questionnaire } from './questionnaire/Questionnaire'
import { SalaryAmount } from './questionnaire/SalaryAmount'
import { RequestCreditCard } from './RequestCreditCard'
import type { ApplicationRoutes, CreditCardRoutes, RequestRoutes } from './routes'

export default {
  CreditCardRequestScreen: stackOf<RequestRoutes>(
    {
      RequestCreditCard,
      SalaryAmount,
      CardTypes,
      CardLimit,
      CardReferral,
      MaximumAllowedAge,
      Questionnaire,
    },
    { draft: fillRequestCreditCard },
  ),
  CreditCardRequestRevampSlackScreen: stackOf<ApplicationRoutes>(
    {
      CreditCardsRevamp,
      EmploymentStatus,
      EligibleCards,
      UploadDocuments,
      DeliveryAddress,
      HearAboutUs,
      Signature,
      RequestSummary,
      CreditCardStatus,
    },
    { draft: fillCreditCardApplication },
  ),
  RequestCreditCard,
} satisfies Screens<CreditCardRoutes>
