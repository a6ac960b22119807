/** A card as the wallet knows it, by the ids that the server gave it. */
type WalletCard = { cardId: string; consumerId: string }

/** The phone's own wallet, which takes our cards. */
export type AppleWallet = {
  readonly isAvailable: boolean
  /** Lets it know whose cards it may be given. */
  signIn(consumerId: string, accessToken: string, cardIds: string[]): Promise<void>
  /** Whether it holds a card already, or could. */
  find(cardId: string): Promise<'added' | 'missing' | 'impossible'>
  /** Has the holder add a card. False: it was there before, or the holder gave up. */
  add(card: WalletCard, accessToken?: string): Promise<boolean>
}
