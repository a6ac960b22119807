// These screens prove or choose a credential for the screen that opens them. It hears of the outcome
// through the callbacks, and decides what follows.

export type VerificationCodeParams = {
  /** The number that the code is sent to. */
  walletID?: string
  /** The code was right. */
  onSuccess?: (proof: { OTP: string }) => void
  onFailure?: (proof: { OTP: string }) => void
  onBackPressed?: () => void
}

export type SetPinCodeParams = {
  /** Finds out whether the PIN is right. The screen waits as long as it takes. */
  onSuccess?: (entry: { pinCode: string; signal: AbortSignal }) => unknown
  /** Closing signs out unless this is given. */
  onBackPressed?: () => void
}

export type SetPinParams = {
  walletNumber?: string
  /** The server has set the new PIN. The screens stay, and show that they wait, until the opener leads on. */
  onSucceeded?: (result: { newCode: string }) => void | Promise<void>
  onFailure?: (refusal: { message: string }) => void
}

/** What the code for a new PIN was sent upon; the birth date is "DD/MM/YYYY". */
export type ProvenIdentity = { dateOfBirth: string; nationalDocumentNumber: string }

export type SetPasswordParams = {
  /** While its answer is awaited the screen shows it. Only a truthy one lets the holder submit again. */
  onDoneConfirmPassword?: (entry: { password: string }) => unknown
  onBackPressed?: () => void
  /** The holder must agree to these terms. */
  isViewTerms?: boolean
  TermsScreenName?: string
  /** A coded value, such as "1=>TermsAndConditions". */
  TermsType?: string
  /** The first sign-in of a wallet that a shop opened; it is left for the start of the client. */
  shopsRegistration?: boolean
}
