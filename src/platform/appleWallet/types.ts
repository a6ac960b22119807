/** The ids by which Apple's Wallet app identifies a card and its holder. The server issues them. */
type WalletCard = { cardId: string; consumerId: string }

/** Apple's Wallet app, to which our cards can be added. */
export type AppleWallet = {
  readonly isAvailable: boolean
  /** Signs the holder in to the service that adds the cards, with the ids of all cards. */
  signIn(consumerId: string, accessToken: string, cardIds: string[]): Promise<void>
  /** Whether the wallet has a card. "impossible": the card can't be added. */
  find(cardId: string): Promise<'added' | 'missing' | 'impossible'>
  /** Opens Apple's dialog for adding a card. False: the card was there before, or the holder cancelled. */
  add(card: WalletCard, accessToken?: string): Promise<boolean>
}
