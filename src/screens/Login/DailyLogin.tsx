import FingerprintPattern from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { getConfiguration } from '../../services/Configuration'
import { dataOf } from '../../services/core/answer'
import { checkPhone } from '../../services/deviceRegistry'
import type { LoginLogs } from '../../services/core/bridge'
import { getSecurePassword } from '../../services/core/deviceStorage'
import { CheckLogin, fillLoginLog, UpdateLastDailyLoginDate } from '../../services/loginServices'
import { linkPush } from '../../services/pushLink'
import { storeForHolder } from '../../session/credentials'
import { endedSessions, logOut } from '../../session/logOut'
import { useSession } from '../../session/useSession'
import { Icon } from '../../shared/components/content/Icon'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { pause } from '../../utils/pause'
import { isWithinLastDays } from '../../utils/isWithinLastDays'
import { ForgotLink } from './ForgotLink'
import { LoginPage } from './LoginPage'
import { useBiometricLogin } from './useBiometricLogin'
import { refusalText, usePasswordForm } from './usePasswordForm'

/** Signs out if the wallet no longer lists this phone. Without an answer it asks again. */
async function checkPhoneAfterSignIn(holder: Parameters<typeof checkPhone>[0]) {
  const session = endedSessions.count
  for (let seconds = 5; session === endedSessions.count; seconds = Math.min(2 * seconds, 300)) {
    const isKnown = await checkPhone(holder)
    if (session !== endedSessions.count || isKnown) return
    if (isKnown === false) return logOut(t('Login.PhoneRemoved'))
    await pause(1000 * seconds)
  }
}

type Props = {
  onForgotPassword: () => void
  /** Closes the lock. Left out where this is a screen of its own. */
  onClose?: () => void
}

/** Asks a holder who is known on this phone for the password or biometrics. */
export function DailyLogin({ onForgotPassword, onClose }: Props) {
  const { logIn, logOut } = useSession()
  const { isBusy, run } = useStep()
  const form = usePasswordForm((password) => void enter(password))
  const loginLogs = useRef<Partial<LoginLogs> | null>({})

  useEffect(() => {
    void getConfiguration('DailyLogin').then(async (answer) => {
      const entry = dataOf(answer)
      if (!entry) return
      const isLogged = entry.valueOfConfiguration
      loginLogs.current = isLogged ? { ...(await fillLoginLog()), isFull: false } : null
    })
  }, [])

  const leave = async (notice?: string) => {
    stop()
    await logOut(notice)
    // Close the lock only after the sign-out, which removes the holder's data from the screen below.
    onClose?.()
  }

  const enter = (typed?: string) =>
    run(async ({ ask, wait, signal }) => {
      const { walletId: walletID = '' } = holderNow()
      const onRefused = () => void leave(t('Errors.InvalidVozaTokenValue'))
      const password = typed ?? (await getSecurePassword())
      if (!password) return onRefused()
      const check = CheckLogin({ walletID, password, loginLogs: loginLogs.current })
      const { lastLoginDate, fullName } = await ask(check, {
        onRefused: ({ message }) => {
          if (typed === undefined) onRefused()
          else form.refuse('password', refusalText(message))
        },
      })
      if (!isWithinLastDays(lastLoginDate, 91)) return leave(t('Errors.InvalidVozaTokenValue'))
      await storeForHolder({ walletID, password })
      await wait(signIn(walletID, fullName, signal))
    })

  async function signIn(walletID: string, fullName: string, signal: AbortSignal) {
    const login = await logIn({ isRenew: !!onClose, signal, onAnswer: onClose })
    if (!login) return
    void UpdateLastDailyLoginDate(walletID)
    linkPush().catch(() => {})
    void checkPhoneAfterSignIn({ walletID, fullName })
  }

  const { sensor, ask, stop } = useBiometricLogin(
    () => void enter(),
    () => form.focus('password'),
  )

  return (
    <LoginPage onClose={() => void leave()}>
      <PasswordField {...form.field('password')} returnKeyType="go" />
      <ForgotLink onPress={onForgotPassword} disabled={isBusy} />
      <VQButton type="solid" title={t('Login.Continue')} disabled={isBusy} onPress={form.submit} />
      <VQButton
        type="outline"
        title={t('Login.SwitchBetweenAccounts')}
        disabled={isBusy}
        onPress={() => void leave()}
        mainStyle={styles.next}
      />
      {!!sensor && (
        <Touchable
          label={t(sensor === 'Face ID' ? 'Login.WithFace' : 'Login.WithFingerprint')}
          disabled={isBusy}
          onPress={ask}
          style={styles.sensor}
        >
          {sensor !== 'Touch ID' && <Icon of={ScanFace} size={36} />}
          {sensor !== 'Face ID' && <Icon of={FingerprintPattern} size={36} />}
        </Touchable>
      )}
    </LoginPage>
  )
}

const styles = StyleSheet.create({
  next: { marginTop: space.m },
  sensor: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: space.m,
    marginTop: space.l,
    padding: space.s,
  },
})
