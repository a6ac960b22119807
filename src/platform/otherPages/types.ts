/** Messages to the client in other tabs of this browser. All tabs share one storage. */
export type OtherPages = {
  /** Sends the wallet that is signed in now, or undefined after a sign-out. */
  tellHolder(walletID?: string): void
  onHolder(listener: (walletID?: string) => void): void
  /** Sends the language that was chosen. */
  tellLanguage(language: string): void
  onLanguage(listener: (language: string) => void): void
  /**
   * Runs `work` while no other tab runs work of the same name. For values that are created when they are
   * missing, such as the device id: otherwise two tabs could each create one.
   */
  inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result>
}
