import FingerprintPattern from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import { useContext, useEffect, useRef, useState, type ComponentRef } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import type { LoginLogs } from '../../services/bridge'
import { getConfiguration } from '../../services/Configuration'
import { checkPhone } from '../../services/deviceRegistry'
import { getSecurePassword, setSecurePassword } from '../../services/core/deviceStorage'
import { CheckLogin, fillLoginLog } from '../../services/loginServices'
import { logIn, logOut, type SessionNavigation } from '../../services/loginSession'
import { Icon } from '../../shared/components/Icon'
import { MessageContext } from '../../shared/components/MessageProvider'
import { PasswordField } from '../../shared/components/PasswordField'
import { Touchable } from '../../shared/components/Touchable'
import { VQButton } from '../../shared/components/VQButton'
import { space } from '../../shared/theme'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { holderNow, useAppDispatch } from '../../store/store'
import { isWithinLastDays } from '../../utils/isWithinLastDays'
import { ForgotLink } from './ForgotLink'
import { LoginPage } from './LoginPage'
import { useBiometricLogin } from './useBiometricLogin'

type Props = {
  navigation: SessionNavigation
  onForgotPassword: () => void
  /** Given by the lock that lies over a screen: takes it away. */
  toggleModal?: () => void
}

/** Lets in a holder whom this phone knows: by the password or by the phone's sensor. */
export function DailyLogin({ navigation, onForgotPassword, toggleModal }: Props) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const [password, setPassword] = useState('')
  const [error, setError] = useState('')
  const field = useRef<ComponentRef<typeof PasswordField>>(null)
  const loginLogs = useRef<Partial<LoginLogs> | null>({})

  useEffect(() => {
    void getConfiguration('DailyLogin').then(async (entry) => {
      if (!entry) return
      const isLogged = entry.valueOfConfiguration
      loginLogs.current = isLogged ? { ...(await fillLoginLog()), isFull: false } : null
    })
  }, [])

  const leave = (notice?: string) => {
    // The lock goes when nothing of the holder is left under it.
    const onReset = (isResetting: boolean) => {
      if (!isResetting) toggleModal?.()
    }
    logOut(dispatch, onReset, navigation, undefined, notice)
  }

  const enter = (typed?: string) =>
    run(async ({ wait }) => {
      const walletID = holderNow().walletId
      const password = typed ?? (await getSecurePassword()) ?? ''
      const reply = await wait(CheckLogin({ walletID, password, loginLogs: loginLogs.current }))
      if (!reply.succeeded && typed !== undefined)
        return setError(/block/i.test(reply.msg) ? reply.msg : t('Login.WrongPassword'))
      if (!reply.succeeded || !isWithinLastDays(reply.data?.lastLoginDate, 91))
        return leave(t('Errors.InvalidVozaTokenValue'))
      await setSecurePassword(password)
      await wait(signIn(walletID ?? '', reply.data?.fullName))
    })

  async function signIn(walletID: string, fullName?: string) {
    const { success, msg } = await logIn(
      dispatch,
      navigation,
      undefined,
      holderNow(),
      setMessage,
      'HomeScreen',
      false,
      false,
      !!toggleModal,
      toggleModal,
    )
    if (msg) setMessage(messageOf('error', t('General.PleaseTryAgain'), msg))
    if (!success) return
    void checkPhone({ walletID, fullName }).then((isKnown) => {
      if (!isKnown) leave(t('Login.PhoneRemoved'))
    })
  }

  const submit = () => {
    if (password.trim()) void enter(password)
    else setError(t('Login.WrongPassword'))
  }

  const { sensor, ask } = useBiometricLogin(
    () => void enter(),
    () => field.current?.focus(),
  )

  return (
    <LoginPage onClose={() => leave()}>
      <PasswordField
        ref={field}
        value={password}
        onChange={(_, text) => setPassword(text)}
        error={error}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <ForgotLink onPress={onForgotPassword} disabled={isBusy} />
      <VQButton type="solid" title={t('Login.Continue')} disabled={isBusy} onPress={submit} />
      <VQButton
        type="outline"
        title={t('Login.SwitchBetweenAccounts')}
        disabled={isBusy}
        onPress={() => leave()}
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
