import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { getSecureWalletID } from '../../services/core/deviceStorage'
import { useSession } from '../../session/useSession'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PinEntry } from '../../shared/components/fields/PinEntry'
import { useStep } from '../../shared/useStep'

const LENGTH = 4

/** Asks for the PIN and passes it to the calling screen, which checks it. */
export default function SetPinCodeShared({ navigation, route }: ScreenProps<'SetPinCodeShared'>) {
  const { logOut } = useSession()
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { onSuccess, onBackPressed } = route.params ?? {}
  const [pin, setPin] = useState('')

  const handOver = (pinCode: string) =>
    run(async ({ wait, signal }) => {
      await wait(Promise.resolve(onSuccess?.({ pinCode, signal, say })))
      setPin('')
    })

  const change = (entry: string) => {
    setPin(entry)
    if (entry.length === LENGTH) void handOver(entry)
  }

  const replacePin = async () =>
    navigation.navigate('SetPinFlow', {
      walletNumber: (await getSecureWalletID()) ?? '',
      isPinAsked: true,
      onSucceeded: ({ newCode }) => {
        say({
          icon: 'success',
          title: t('Login.PINChanged'),
          onPress: () => {
            // If the sign-in fails, the new PIN can be entered on this screen.
            navigation.navigate('SetPinCodeShared', route.params)
            void handOver(newCode)
          },
        })
        setPin('')
      },
    })

  return (
    <PinEntry
      pin={pin}
      onChange={change}
      onVerify={() => void handOver(pin)}
      isVerifyDisabled={pin.length !== LENGTH}
      isBusy={isBusy}
      onForgot={replacePin}
      onClose={onBackPressed ?? (() => void logOut())}
    />
  )
}
