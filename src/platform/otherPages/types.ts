/** The client may be open in several pages of one browser, which share what is stored. */
export type OtherPages = {
  /** Tells them that the holder has signed out. */
  signOut(): void
  onSignOut(listener: () => void): void
}
