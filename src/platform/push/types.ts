import type { Unsubscribe } from '../app/types'

export type PushMessage = { title: string; body: string; link?: string }

export type Push = {
  init(): void
  /** The subscription id that the server sends to, or null while there is none. */
  subscriptionId(): Promise<string | null>
  onMessage(listener: (message: PushMessage) => void): Unsubscribe
  onClick(listener: (message: PushMessage) => void): Unsubscribe
}
