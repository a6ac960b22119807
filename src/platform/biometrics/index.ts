import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'
import { Linking, Platform } from 'react-native'
import { t } from '../../i18n'
import type { Biometrics } from './types'

const endedByHolder = ['user_cancel', 'user_fallback', 'app_cancel', 'system_cancel']

export const biometrics: Biometrics = {
  async kind() {
    if (!(await isEnrolledAsync())) return 'none'
    const types = await supportedAuthenticationTypesAsync()
    // Most Android phones report face recognition too, even if only a fingerprint is enrolled.
    if (Platform.OS === 'android' && types.includes(AuthenticationType.FINGERPRINT))
      return 'fingerprint'
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'fingerprint'
  },
  async prompt(reason) {
    const result = await authenticateAsync({
      promptMessage: reason,
      cancelLabel: t('General.Cancel'),
    })
    if (result.success) return 'success'
    return endedByHolder.includes(result.error) ? 'cancel' : 'fail'
  },
  hasLock: async () => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE,
  openLockSettings: () =>
    void Linking.sendIntent('android.settings.BIOMETRIC_ENROLL')
      // Android 10 and older only have the general security settings.
      .catch(() => Linking.sendIntent('android.settings.SECURITY_SETTINGS'))
      .catch(() => {}),
}
