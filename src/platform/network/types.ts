import type { Unsubscribe } from '../app/types'

export type Network = {
  isConnected(): Promise<boolean>
  /** Tells the present state at once, then every change. */
  onChange(listener: (connected: boolean) => void): Unsubscribe
}
