import type { Unsubscribe } from '../app/types'

export type Network = {
  isConnected(): Promise<boolean>
  /** Calls the listener with the current state at once, then on every change. */
  onChange(listener: (connected: boolean) => void): Unsubscribe
}
