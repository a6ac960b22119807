/** What a holder proves the identity for. */
export enum ActionDocumentID {
  ForgotPassword = 1,
  ReactivateAccount,
  LoginFromNewDevice,
}

/** What a right code leads to: a new password, or the PIN. */
export enum ReceiveOTPMoods {
  ForgetPassword,
  ContinueLogin,
}
