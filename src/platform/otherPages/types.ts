/** Messages to the other pages of this browser in which the client is open. All share one storage. */
export type OtherPages = {
  /** Sends the wallet that is signed in now, or undefined after a sign-out. */
  tellHolder(walletID?: string): void
  onHolder(listener: (walletID?: string) => void): void
  /** Sends the language that was chosen. */
  tellLanguage(language: string): void
  onLanguage(listener: (language: string) => void): void
  /**
   * Runs `work` while no other page runs work of the same name. It guards values that are created when
   * they are missing, such as the device id: without it two pages would create two of them.
   */
  inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result>
}
