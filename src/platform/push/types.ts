export type PushMessage = { title: string; body: string }

export type Push = {
  /**
   * Starts the push service under the client's id there, and asks to show notifications. From then
   * on a message that arrives while the client is open shows as a notification, once. A press on it
   * brings the client forward, no more.
   */
  init(appId: string): void
  /** The subscription id that the server sends to, or null while there is none. */
  subscriptionId(): Promise<string | null>
  /** Takes messages again for who signs in, under the subscription id that it gives. */
  subscribe(): Promise<string | null>
  /** Takes no more messages and clears what they brought: the next holder must not read it. */
  unsubscribe(): Promise<void>
}
