import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { UpdatePinCode } from '../../services/credentialServices'
import { Login } from '../../services/loginServices'
import { storedCredentials } from '../../session/credentials'
import { keepCredential } from '../../session/keepCredential'
import { useSession } from '../../session/useSession'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { maybeDone, noAnswer } from '../../shared/messages'
import { emptyPin, newPinFields, pinFilter, pinInput } from '../../shared/newPin'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { matches, required } from '../../utils/rules'

/** Replaces the PIN of a holder who knows the old one. */
export default function ChangePin({ navigation }: ScreenProps<'ChangePin'>) {
  const { say } = useContext(MessageContext)
  const { logIn } = useSession()
  const { isBusy, run } = useStep()

  const change = (oldPin: string, pinCode: string) =>
    run(async ({ wait, tell }) => {
      const answer = await wait(UpdatePinCode({ newPin: pinCode, oldPin }))
      if (answer.outcome === 'refused')
        return tell({
          icon: 'error',
          title: answer.message,
          text: t('profile.PleaseTryAgain'),
        })
      if (answer.outcome === 'unknown') {
        // Which of the two counts by now?
        const check = await wait(Login({ ...(await storedCredentials()), pinCode }))
        if (check.outcome !== 'done')
          return tell(check.outcome === 'refused' ? noAnswer() : maybeDone())
      }
      await keepCredential({ pinCode }, answer.outcome === 'done' ? answer.data.token : undefined)
      return () =>
        say({
          icon: 'success',
          title: t('profile.PINChanged'),
          text: t('profile.SuccessChangePin'),
          onPress: () => void run(async () => void (await logIn({ credentials: { pinCode } }))),
        })
    })

  const form = useForm({
    initial: { oldPin: '', ...emptyPin },
    fields: {
      oldPin: {
        filter: pinFilter,
        rules: [
          required(t('profile.enterPin')),
          matches((pin) => pin.length === 4, t('profile.FourDigits')),
        ],
      },
      ...newPinFields(),
    },
    onSubmit: ({ oldPin, pinCode }) => void change(oldPin, pinCode),
  })
  const titled = (text: string) => ({ ...pinInput, title: text, placeholder: text })

  return (
    <FormScreen
      title={t('profile.ChangePIN')}
      text={t('profile.PinDes')}
      footer={
        <VQButton
          type="solid"
          title={t('profile.ChangePIN')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <PasswordField
        {...titled(t('profile.CurrentPIN'))}
        {...form.field('oldPin')}
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.NewPIN'))}
        {...form.field('pinCode')}
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.ConfirmNewPIN'))}
        {...form.field('confirmPinCode')}
        returnKeyType="done"
      />
      <TextLink
        onPress={() => navigation.navigate('ResetPinVerification')}
        style={{ marginHorizontal: 10 }}
      >
        {t('profile.ForgetPIN')}
      </TextLink>
    </FormScreen>
  )
}
