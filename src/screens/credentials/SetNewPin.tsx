import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { fillLoginLog } from '../../services/loginServices'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { NewPinForm } from '../../shared/components/fields/NewPinForm'

/** The identity, the code and the new PIN. */
const PAGES = 3

/** Takes the new PIN and has the server set it, for which the code must be right. */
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
        // The code doesn't serve twice. Which PIN counts shows where it is typed, before these pages.
        onRead: (outcome) => outcome === 'unknown' && navigation.pop(PAGES),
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
