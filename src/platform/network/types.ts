import type { Unsubscribe } from '../app/types'

export type Network = {
  isConnected(): Promise<boolean>
  onChange(listener: (connected: boolean) => void): Unsubscribe
}
