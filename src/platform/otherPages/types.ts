/** The client may be open in several pages of one browser, which share what is stored. */
export type OtherPages = {
  /** Tells them which wallet's holder is signed in on this phone now; none after a sign-out. */
  tellHolder(walletID?: string): void
  onHolder(listener: (walletID?: string) => void): void
}
