import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { t } from '../../i18n'
import { app } from '../../platform/app'
import { GetBiometric, GetBiometricType, type SensorKind } from '../../shared/biometrics'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { plainError } from '../../shared/messages'
import { changeHolder, holderNow, useAppSelector } from '../../store/store'

const TRIES = 5

/**
 * The phone's sensor in place of the password. It is asked when the screen opens and on a press of
 * its button. Too many failed prompts leave the password as the only way.
 */
export function useBiometricLogin(onHolder: () => void, onOther: () => void) {
  const { say, hush } = useContext(MessageContext)
  const { enableSmartLogin, loginAttemptCount = 0 } = useAppSelector(
    (state) => state.userSettings.UserSettings,
  )
  const [sensor, setSensor] = useState<SensorKind>('')
  const isInUse = useRef(true)
  useEffect(() => app.onStateChange((state) => void (isInUse.current = state === 'active')), [])

  // A holder who has left, or is on the way out, is not told of the sensor any more.
  const isOpen = useRef(false)
  const refuse = (text: string) => {
    if (isOpen.current) say(plainError(text))
  }

  async function prompt() {
    // A sensor that does not say what it is may still know the holder.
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
    // Read again: the prompt may have stood for long.
    changeHolder({ loginAttemptCount: (holderNow().loginAttemptCount ?? 0) + 1 })
  }
  const ask = async () => {
    const isHolder = await prompt().catch(() => false)
    // The password may have been quicker.
    if (!isOpen.current) return
    if (isHolder) onHolder()
    else onOther()
  }

  const start = useEffectEvent(ask)
  useEffect(() => {
    isOpen.current = true
    void start()
    return () => {
      isOpen.current = false
    }
  }, [])

  const isOffered = enableSmartLogin && loginAttemptCount < TRIES
  return {
    sensor: isOffered ? sensor : '',
    ask,
    /** The holder leaves: the sensor asks no more, and what is said of it goes. */
    stop() {
      isOpen.current = false
      hush()
    },
  }
}
