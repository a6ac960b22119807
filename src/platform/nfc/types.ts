/** A payment that waits for the phone to be held to a payment terminal. */
export type TillPayment = {
  /** Stops offering the card. If the terminal was faster, `onPaid` is still called. */
  cancel(): Promise<void>
  /** After this `onPaid` is not called any more. */
  stopListening(): void
}

/** Contactless payment at a terminal. Every `card` is a full card number. */
export type Nfc = {
  /** Only on Android. On iPhones Apple Pay does this, so the client doesn't offer it there. */
  readonly isOffered: boolean
  isSupported(): Promise<boolean>
  isEnabled(): Promise<boolean>
  /** Opens the phone's NFC settings. */
  openSettings(): void
  /** How many cards were added on this phone. */
  countCards(): Promise<number>
  isReady(card: string): Promise<boolean>
  /** Whether the phone pays with this card unless another one is chosen. */
  isDefault(card: string): Promise<boolean>
  clearDefault(): Promise<void>
  /** False: the phone did not make this card the default. */
  setDefault(card: string): Promise<boolean>
  /** The last digits of the cards that were added, and of the default card, or '' without one. */
  list(): Promise<{ ready: string[]; default: string }>
  /** Adds a card for paying. False: the phone refused it. Fails if the phone doesn't answer: it may have the card. */
  add(card: { NameOnCard: string; CardNumber: string; ExpiryDate: string }): Promise<boolean>
  /** Offers this card to the next payment terminal. */
  pay(card: string, onPaid: () => void): TillPayment
  /** False: the phone still has the card. */
  remove(card: string): Promise<boolean>
}
