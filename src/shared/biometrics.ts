import { t } from '../i18n'
import { biometrics } from '../platform/biometrics'
import { device } from '../platform/device'

/** Android chooses among the enrolled sensors itself, so its kind is "Biometrics". */
export type SensorKind = 'Touch ID' | 'Face ID' | 'Biometrics' | ''

/** The phone's sensor; an empty text when there is none or nothing is enrolled. */
export async function GetBiometricType(): Promise<SensorKind> {
  const kind = await biometrics.kind()
  if (kind === 'none') return ''
  if (kind === 'face') return 'Face ID'
  return device.os === 'ios' ? 'Touch ID' : 'Biometrics'
}

export const isBiometricSupport = async () => (await GetBiometricType()) !== ''

/** Shows the biometric prompt and reports once whether the holder was recognised. */
export async function GetBiometric(report: (message: string, isHolder: boolean) => void) {
  const answer = await biometrics
    .prompt(t('DigitalVoucher.AuthenticationRequired'))
    .catch(() => 'fail')
  report(answer === 'success' ? '' : answer, answer === 'success')
}
