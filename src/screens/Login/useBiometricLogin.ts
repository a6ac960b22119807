import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { t } from '../../i18n'
import { app } from '../../platform/app'
import { GetBiometric, GetBiometricType, type SensorKind } from '../../shared/biometrics'
import { MessageContext } from '../../shared/components/MessageProvider'
import { fillUserSettings } from '../../store/accountSlices'
import { store, useAppDispatch, useAppSelector } from '../../store/store'

const TRIES = 5

const known = () => store.getState().userSettings.UserSettings

/**
 * The phone's sensor in place of the password. It is asked when the screen opens and on a press of
 * its button. Too many failed prompts leave the password as the only way.
 */
export function useBiometricLogin(onHolder: () => void, onOther: () => void) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { enableSmartLogin, loginAttemptCount = 0 } = useAppSelector(
    (state) => state.userSettings.UserSettings,
  )
  const [sensor, setSensor] = useState<SensorKind>('')
  const isInUse = useRef(true)
  useEffect(() => app.onStateChange((state) => void (isInUse.current = state === 'active')), [])

  const refuse = (messageDescription: string) =>
    setMessage({
      show: true,
      iconType: 'error',
      messageHeader: 'error',
      messageDescription,
      hasButton: true,
    })

  async function prompt() {
    const kind = await GetBiometricType()
    setSensor(kind)
    if (!kind) return refuse('Biometric is not supported')
    const { enableSmartLogin, loginAttemptCount = 0 } = known()
    if (!enableSmartLogin) return
    if (loginAttemptCount >= TRIES) return refuse(t('Login.BiomeError'))
    if (!isInUse.current) return
    let isProven = false
    await GetBiometric((_, isHolder) => (isProven = isHolder))
    if (isProven) return true
    // Read again: the prompt may have stood for long.
    const failed = (known().loginAttemptCount ?? 0) + 1
    void dispatch(fillUserSettings({ ...known(), loginAttemptCount: failed }))
  }
  const ask = () => prompt().then((isHolder) => (isHolder ? onHolder() : onOther()), onOther)

  const start = useEffectEvent(ask)
  useEffect(() => void start(), [])

  const isOffered = enableSmartLogin && loginAttemptCount < TRIES
  return { sensor: isOffered ? sensor : '', ask }
}
