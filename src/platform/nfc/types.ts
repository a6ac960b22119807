/** A payment that waits for a till. */
export type TillPayment = {
  /** Disarms the card. The till may have been paid all the same: who listens hears of it. */
  cancel(): Promise<void>
  /** Listens no longer. */
  stopListening(): void
}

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
  /** Whether the phone pays with this card from now on. */
  setDefault(card: string): Promise<boolean>
  /** The last digits of the cards that are ready, and of the default one: an empty text for none. */
  list(): Promise<{ ready: string[]; default: string }>
  /** Makes a card ready. False: the phone didn't take it, or didn't say so in time. */
  add(card: { NameOnCard: string; CardNumber: string; ExpiryDate: string }): Promise<boolean>
  /** Waits for a till with this card. */
  pay(card: string, onPaid: () => void): TillPayment
  /** Pays with this card no more. False: the phone still has it. */
  remove(card: string): Promise<boolean>
}
