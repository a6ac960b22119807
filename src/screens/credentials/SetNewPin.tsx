import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { fillLoginLog } from '../../services/loginServices'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { emptyPin, newPinFields, pinInput } from '../../shared/newPin'

/** Takes the new PIN and has the server set it, for which the code must be right. */
export default function SetNewPin({ navigation, route }: ScreenProps<'SetNewPinShared'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', pinOTP, onSucceeded, onFailure } = route.params
  const [loginLog] = useState(fillLoginLog)

  const send = (newCode: string) =>
    run(async ({ ask }) => {
      const change = { MSISDN: walletNumber, NewPIN: newCode, OTP: pinOTP }
      await ask(ConfirmSetPIN(change, await loginLog), { onRefused: explain })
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

  const form = useForm({
    initial: emptyPin,
    fields: newPinFields(),
    onSubmit: ({ pinCode }) => void send(pinCode),
  })
  const pin = { placeholder: t('Login.PINPlaceHolder'), ...pinInput }
  return (
    <FormScreen
      title={t('Login.ResetPINTitle')}
      heading={t('profile.setPin')}
      text={t('Login.SetPIN')}
      footer={
        <VQButton
          type="solid"
          title={t('profile.Confirm')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <PasswordField
        {...pin}
        {...form.field('pinCode')}
        title={t('Login.NewPIN')}
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...pin}
        {...form.field('confirmPinCode')}
        title={t('Login.ConfirmPIN')}
        returnKeyType="done"
      />
    </FormScreen>
  )
}
