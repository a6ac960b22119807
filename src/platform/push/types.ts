export type PushMessage = { title: string; body: string }

export type Push = {
  /**
   * Starts the push service and asks for the permission to show notifications. Messages that arrive while
   * the client is open are shown as system notifications too. Pressing a notification only opens the client.
   */
  init(appId: string): void
  /** Adds a listener for messages that arrive while the client is open. Returns a function that removes it. */
  onMessage(listener: () => void): () => void
  /** The id that the server addresses messages to, or null while there is no subscription. */
  subscriptionId(): Promise<string | null>
  /** Receives messages again after a sign-in. Resolves to the subscription id. */
  subscribe(): Promise<string | null>
  /** Stops messages and removes the notifications shown, so that the next holder can't read them. */
  unsubscribe(): Promise<void>
}
