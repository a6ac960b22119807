import type { Say } from '../../shared/components/popups/MessageProvider'

// These screens verify or set a credential for the screen that opens them. They report the outcome through
// callbacks, in which the caller navigates on.

export type VerificationCodeParams = {
  /** The number that the code is sent to. */
  walletID?: string
  /** Why a signed-in holder has to verify the number again. */
  reason?: string
  /** Called with a correct code. */
  onSuccess?: (proof: { OTP: string }) => void
  onFailure?: (proof: { OTP: string }) => void
  onBackPressed?: () => void
}

export type SetPinCodeParams = {
  /** Checks the PIN. The screen shows a loading state until the promise resolves. */
  onSuccess?: (entry: { pinCode: string; signal: AbortSignal; say: Say }) => unknown
  /** By default, closing the screen signs out. */
  onBackPressed?: () => void
}

export type SetPinParams = {
  walletNumber?: string
  /** The screen that opens these ones asks for the PIN. */
  isPinAsked?: boolean
  /** Called once the new PIN is set. The screens don't close themselves: the caller must navigate on. */
  onSucceeded?: (result: { newCode: string }) => void | Promise<void>
  onFailure?: (refusal: { message: string }) => void
}

/** The identity for which the code was sent. The birth date is "DD/MM/YYYY". */
export type ProvenIdentity = { dateOfBirth: string; nationalDocumentNumber: string }

export type SetPasswordParams = {
  /** The screen shows a loading state until this resolves. After a falsy result it can't be submitted again. */
  onDoneConfirmPassword?: (entry: { password: string }) => unknown
  onBackPressed?: () => void
  /** Requires the agreement to the terms below. */
  isViewTerms?: boolean
  TermsScreenName?: string
  /** A coded value, such as "1=>TermsAndConditions". */
  TermsType?: string
  /** For the first sign-in of a wallet that a shop opened. Closing the screen leads to `OnBoarding`. */
  shopsRegistration?: boolean
}
