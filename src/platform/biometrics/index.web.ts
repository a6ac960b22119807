import { steering } from '../steering'
import { authenticator } from './authenticator'
import type { Biometrics } from './types'

export const biometrics: Biometrics = {
  kind: async () => steering?.biometrics?.kind ?? authenticator.kind(),
  async prompt(reason) {
    if (!steering?.biometrics) return authenticator.prompt(reason)
    const { answers = [] } = steering.biometrics
    return (answers.length > 1 ? answers.shift() : answers[0]) ?? 'success'
  },
  hasLock: async () => !steering?.hasNoLock,
  openLockSettings: () => void (steering && (steering.hasNoLock = false)),
}
