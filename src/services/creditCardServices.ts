import type { MWResponse } from './bridge'
import { privateService } from './defineService'

/** How the holder's request for a credit card stands. */
export type CreditCardRequestStatus = {
  /** "Under Review", "Rejected", "Approved"; anything else: there is no request. */
  Status?: string
  /** A rejected holder may ask again. */
  CanRequestCCAfter30Days?: boolean
  /** "M/D/YYYY h:mm:ss A" */
  SubmitDate?: string
  CardType?: string
  CardLimit?: string
}

const requestStatus = privateService<{ LanguageID: string }>('VQ_CC_GetRequestStatus', 'T')

/** This service answers with the members themselves, not inside `Data`. */
export const VQ_CC_GetRequestStatus = (LanguageID: string) =>
  requestStatus({ LanguageID }) as Promise<(MWResponse & CreditCardRequestStatus) | null>
