export type BiometricKind = 'none' | 'fingerprint' | 'face'

export type BiometricAnswer = 'success' | 'fail' | 'cancel'

export type Biometrics = {
  /** "none" where the phone has no sensor or nothing is enrolled. */
  kind(): Promise<BiometricKind>
  /** One prompt, answered once. */
  prompt(reason: string): Promise<BiometricAnswer>
  /** Whether the phone asks its holder for anything before it opens. */
  hasLock(): Promise<boolean>
  /** The phone's page on which such a lock is set. */
  openLockSettings(): void
}
