export type PushMessage = { title: string; body: string }

export type Push = {
  /**
   * From then on a message that arrives while the client is open shows as a notification, once.
   * A press on it brings the client forward, no more.
   */
  init(): void
  /** The subscription id that the server sends to, or null while there is none. */
  subscriptionId(): Promise<string | null>
  /** Ends the subscription and clears what it brought: the next holder must not read it. */
  leave(): Promise<void>
}
