/** Paying by holding the phone to a till. Cards are named by their whole numbers. */
export type Nfc = {
  /** Phones of the other kind pay so without us, and show no way to it. */
  readonly isOffered: boolean
  isSupported(): Promise<boolean>
  isEnabled(): Promise<boolean>
  /** The phone's page on which it is switched on. */
  openSettings(): void
  /** How many cards are ready to pay with. */
  countCards(): Promise<number>
  isReady(card: string): Promise<boolean>
  /** Whether the phone pays with this card when none is chosen. */
  isDefault(card: string): Promise<boolean>
  clearDefault(): Promise<void>
  /** Pays with this card no more. */
  remove(card: string): Promise<void>
}
