/** Paying by holding the phone to a till. */
export type Nfc = {
  /** Phones of the other kind pay so without us, and show no way to it. */
  readonly isOffered: boolean
  isSupported(): Promise<boolean>
  isEnabled(): Promise<boolean>
  /** The phone's page on which it is switched on. */
  openSettings(): void
  /** How many cards are ready to pay with. */
  countCards(): Promise<number>
}
