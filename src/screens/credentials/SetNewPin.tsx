import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { fillLoginLog } from '../../services/loginServices'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { NewPinForm } from '../../shared/components/fields/NewPinForm'

/** The number of pages that set a PIN: identity, code and new PIN. */
const PAGES = 3

/** Asks for the new PIN and sets it. The server checks the code at the same time. */
export default function SetNewPin({ navigation, route }: ScreenProps<'SetNewPinShared'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', pinOTP, onSucceeded, onFailure } = route.params
  const [loginLog] = useState(fillLoginLog)

  const send = (newCode: string) =>
    run(async ({ ask }) => {
      const change = { MSISDN: walletNumber, NewPIN: newCode, OTP: pinOTP }
      await ask(ConfirmSetPIN(change, await loginLog), {
        onRefused: explain,
        // The code can't be used again. Go back to the page that takes the PIN, where both can be tried.
        onRead: (outcome) => outcome === 'unknown' && navigation.pop(PAGES),
        advice: t('Login.NewPinUnknown'),
      })
      return () => {
        const following = onSucceeded?.({ newCode })
        if (following) void run(() => following)
      }
    })

  function explain({ code, message }: Refused) {
    if (code === -1 && message === 'Invalid OTP')
      return say({
        icon: 'error',
        title: t('Login.WrongCode'),
        text: t('Login.WrongOTP'),
        onPress: () => navigation.goBack(),
      })
    say({ icon: 'error', title: t('General.PleaseTryAgain'), text: message })
    onFailure?.({ message })
  }

  return (
    <NewPinForm
      title={t('Login.ResetPINTitle')}
      heading={t('profile.setPin')}
      text={t('Login.SetPIN')}
      pinTitle={t('Login.NewPIN')}
      confirmTitle={t('Login.ConfirmPIN')}
      placeholder={t('Login.PINPlaceHolder')}
      button={t('profile.Confirm')}
      onSubmit={(pin) => void send(pin)}
      isBusy={isBusy}
    />
  )
}
