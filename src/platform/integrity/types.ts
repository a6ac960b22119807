import type { Unsubscribe } from '../app/types'

export type IntegrityIssue = 'rooted' | 'vpn' | 'pinning'

export type Integrity = {
  check(): Promise<IntegrityIssue | null>
  /** From then on nothing is sent to a middleware that shows another key than the build names. */
  pinKeys(): Promise<void>
  /** Tells when a false middleware has answered. */
  onWrongKey(listener: () => void): Unsubscribe
}
