/** The phone's own wallet, which takes our cards. */
export type AppleWallet = {
  readonly isAvailable: boolean
  /** Lets it know whose cards it may be given. */
  signIn(consumerId: string, accessToken: string, cardIds: string[]): Promise<void>
}
