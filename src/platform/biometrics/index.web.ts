import { simulatedPhone } from '../simulatedPhone'
import { authenticator } from './authenticator'
import type { Biometrics } from './types'

export const biometrics: Biometrics = {
  kind: async () => simulatedPhone?.biometrics?.kind ?? authenticator.kind(),
  async prompt(reason) {
    if (!simulatedPhone?.biometrics) return authenticator.prompt(reason)
    const { answers = [] } = simulatedPhone.biometrics
    return (answers.length > 1 ? answers.shift() : answers[0]) ?? 'success'
  },
  hasLock: async () => !simulatedPhone?.hasNoLock,
  openLockSettings: () => void (simulatedPhone && (simulatedPhone.hasNoLock = false)),
}
