export type BiometricKind = 'none' | 'fingerprint' | 'face'

export type BiometricAnswer = 'success' | 'fail' | 'cancel'

export type Biometrics = {
  /** "none" where the phone has no sensor or nothing is enrolled. */
  kind(): Promise<BiometricKind>
  /** One prompt, answered once. */
  prompt(reason: string): Promise<BiometricAnswer>
}
