/** Purpose of the identity check. */
export enum ActionDocumentID {
  ForgotPassword = 1,
  ReactivateAccount,
  LoginFromNewDevice,
}

/** Next step after a correct code: a new password, or the PIN. */
export enum ReceiveOTPMoods {
  ForgetPassword,
  ContinueLogin,
}
