import type { Unsubscribe } from '../app/types'

export type IntegrityIssue = 'rooted' | 'vpn' | 'pinning'

export type Integrity = {
  check(): Promise<IntegrityIssue | null>
  /** From then on requests fail if the middleware's public key is none of those in the build settings. */
  pinKeys(): Promise<void>
  /** Called when a server answered with another key. */
  onWrongKey(listener: () => void): Unsubscribe
}
