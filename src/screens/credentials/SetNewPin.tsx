import { useContext, useRef, useState, type ComponentRef } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Refused } from '../../services/core/answer'
import { fillLoginLog } from '../../services/loginServices'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { FormScreen } from '../../shared/components/FormScreen'
import { MessageContext } from '../../shared/components/MessageProvider'
import { PasswordField } from '../../shared/components/PasswordField'
import { VQButton } from '../../shared/components/VQButton'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { emptyPinEntry, submitPin, typePin } from './newPin'

/** Takes the new PIN and has the server set it, for which the code must be right. */
export default function SetNewPin({ navigation, route }: ScreenProps<'SetNewPinShared'>) {
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '', pinOTP, onSucceeded, onFailure } = route.params
  const [entry, setEntry] = useState(emptyPinEntry)
  const [loginLog] = useState(fillLoginLog)
  const confirmation = useRef<ComponentRef<typeof PasswordField>>(null)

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
      return setMessage({
        ...messageOf('error', t('Login.WrongCode'), t('Login.WrongOTP')),
        onButtonPress: () => navigation.goBack(),
      })
    setMessage(messageOf('error', t('General.PleaseTryAgain'), message))
    onFailure?.({ message })
  }

  const change = (name: string, text: string) =>
    setEntry((last) => typePin(last, name as keyof typeof last.values, text))
  const submit = () => {
    const result = submitPin(entry)
    setEntry(result.entry)
    if (result.isAccepted) void send(entry.values.pinCode)
  }

  const field = {
    placeholder: t('Login.PINPlaceHolder'),
    onChange: change,
    keyboardType: 'number-pad',
    // Keeps password managers from taking it for the password.
    autoComplete: 'one-time-code',
  } as const
  return (
    <FormScreen
      title={t('Login.ResetPINTitle')}
      heading={t('profile.setPin')}
      text={t('Login.SetPIN')}
      footer={
        <VQButton type="solid" title={t('profile.Confirm')} loading={isBusy} onPress={submit} />
      }
    >
      <PasswordField
        {...field}
        name="pinCode"
        title={t('Login.NewPIN')}
        value={entry.values.pinCode}
        error={entry.errors.pinCode}
        autoFocus
        returnKeyType="next"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordField
        {...field}
        ref={confirmation}
        name="confirmPinCode"
        title={t('Login.ConfirmPIN')}
        value={entry.values.confirmPinCode}
        error={entry.errors.confirmPinCode}
        returnKeyType="done"
      />
    </FormScreen>
  )
}
