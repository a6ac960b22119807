import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { fillLoginLog } from '../../services/loginServices'
import { ConfirmSetPIN, isWrongCode } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { NewPinForm } from '../../shared/components/fields/NewPinForm'

/** Asks for the new PIN and sets it. The server checks the code at the same time. */
export default function SetNewPin({ navigation, route }: ScreenProps<'SetNewPinShared'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', pinOTP, onSucceeded, onFailure, isPinAsked } = route.params

  const send = (newCode: string) =>
    run(async ({ ask }) => {
      const change = { MSISDN: walletNumber, NewPIN: newCode, OTP: pinOTP }
      await ask(ConfirmSetPIN(change, await fillLoginLog()), {
        onRefused: explain,
        // The code can't be used again. Either the page before these three takes the PIN, which can be tried
        // there, or another code is needed.
        onRead: () => navigation.pop(isPinAsked ? 3 : 1),
        advice: t(isPinAsked ? 'Login.NewPinUnknown' : 'Login.FirstPinUnknown'),
      })
      return () => {
        const following = onSucceeded?.({ newCode })
        if (following) void run(() => following)
      }
    })

  function explain(refusal: Refused) {
    if (isWrongCode(refusal))
      return say({
        icon: 'error',
        title: t('Login.WrongCode'),
        text: t('Login.WrongOTP'),
        onPress: () => navigation.goBack(),
      })
    say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal.message })
    onFailure?.({ message: refusal.message })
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
