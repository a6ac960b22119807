import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { t } from '../../i18n'
import { app } from '../../platform/app'
import { GetBiometric, GetBiometricType, type SensorKind } from '../../shared/biometrics'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { plainError } from '../../shared/messages'
import { changeHolder, holderNow, useAppSelector } from '../../store/store'

const TRIES = 5

/**
 * Biometric sign-in. The prompt opens with the screen and when its button is pressed. After too many failed
 * prompts only the password works.
 */
export function useBiometricLogin(onHolder: () => void, onOther: () => void) {
  const { say, hush } = useContext(MessageContext)
  const { enableSmartLogin, loginAttemptCount = 0 } = useAppSelector(
    (state) => state.userSettings.UserSettings,
  )
  const [sensor, setSensor] = useState<SensorKind>('')
  const isInUse = useRef(app.isActive())

  // False after the holder has left the screen. Late errors of the sensor aren't shown then.
  const isOpen = useRef(false)
  const refuse = (text: string) => {
    if (isOpen.current) say(plainError(text))
  }

  async function prompt() {
    // If the kind can't be read, the sensor may still work.
    const kind = await GetBiometricType().catch(() => 'Biometrics' as const)
    setSensor(kind)
    if (!kind) return refuse(t('Login.NoBiometrics'))
    const { enableSmartLogin, loginAttemptCount = 0 } = holderNow()
    if (!enableSmartLogin) return
    if (loginAttemptCount >= TRIES) return refuse(t('Login.BiomeError'))
    if (!isInUse.current || !isOpen.current) return
    let isProven = false
    await GetBiometric((_, isHolder) => (isProven = isHolder))
    if (isProven) return true
    // Read the count again, since it may have changed while the prompt was open.
    changeHolder({ loginAttemptCount: (holderNow().loginAttemptCount ?? 0) + 1 })
  }
  const ask = async () => {
    const isHolder = await prompt().catch(() => false)
    // The holder may have signed in with the password meanwhile.
    if (!isOpen.current) return
    if (isHolder) onHolder()
    else onOther()
  }

  const start = useEffectEvent(ask)
  useEffect(() => {
    isOpen.current = true
    let isStarted = false
    // A push message may start the client in the background, where no prompt can open.
    const startInUse = () => {
      if (isStarted || !isInUse.current) return
      isStarted = true
      void start()
    }
    startInUse()
    const stopListening = app.onStateChange((state) => {
      isInUse.current = state === 'active'
      startInUse()
    })
    return () => {
      stopListening()
      isOpen.current = false
    }
  }, [])

  const isOffered = enableSmartLogin && loginAttemptCount < TRIES
  return {
    sensor: isOffered ? sensor : '',
    ask,
    /** Stops the prompts and closes a message about the sensor. */
    stop() {
      isOpen.current = false
      hush()
    },
  }
}
