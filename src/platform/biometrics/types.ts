export type BiometricKind = 'none' | 'fingerprint' | 'face'

export type BiometricAnswer = 'success' | 'fail' | 'cancel'

export type Biometrics = {
  /** "none" where the phone has no sensor or nothing is enrolled. */
  kind(): Promise<BiometricKind>
  prompt(reason: string): Promise<BiometricAnswer>
  /** Whether the phone has a screen lock: a code, a pattern, a fingerprint or a face. */
  hasLock(): Promise<boolean>
  /** Opens the phone's settings for the screen lock. */
  openLockSettings(): void
}
