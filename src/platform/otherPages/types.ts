/** The client may be open in several pages of one browser, which share what is stored. */
export type OtherPages = {
  /** Tells them which wallet's holder is signed in on this phone now; none after a sign-out. */
  tellHolder(walletID?: string): void
  onHolder(listener: (walletID?: string) => void): void
  /** Tells them which language was chosen. */
  tellLanguage(language: string): void
  onLanguage(listener: (language: string) => void): void
  /**
   * Does the work while no page does work of the same name: what is read, made where it is missing, and
   * written must be one for all of them.
   */
  inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result>
}
