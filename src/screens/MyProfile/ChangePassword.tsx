import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ChangePasswords, SAME_PASSWORD, WRONG_PASSWORD } from '../../services/credentialServices'
import { replaceCredential } from '../../session/replaceCredential'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { emptyPassword, newPasswordFields } from '../../shared/newPassword'
import { useForm } from '../../shared/useForm'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import { required } from '../../utils/rules'

/** Changes the password. Asks for the old one. */
export default function ChangePassword({ navigation }: ScreenProps<'ChangePassword'>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()

  const change = (oldPassword: string, password: string) =>
    run(async ({ ask, tell, said }) => {
      const request = { UserName: holderNow().walletId ?? '', oldPassword, NewPassword: password }
      await ask(
        replaceCredential('password', password, () => ChangePasswords(request), oldPassword),
        { onRefused: ({ message }) => explain(message), advice: t('profile.ChangeUnknown') },
      )
      tell({
        icon: 'success',
        title: said() || t('profile.passwordChanged'),
        onPress: () => navigation.navigate('HomeScreen'),
      })
    })

  function explain(message: string) {
    if (message === WRONG_PASSWORD) {
      form.refuse('currentPassword', t('profile.validpassword'))
      return say({ icon: 'error', title: t('profile.oldPassword') })
    }
    if (message === SAME_PASSWORD)
      return say({
        icon: 'error',
        title: t('profile.FailedToChangePassword'),
        text: t('profile.differentPassword'),
        button: t('profile.retry'),
      })
    say({ icon: 'error', title: t('General.PleaseTryAgain'), text: message })
  }

  const form = useForm({
    initial: { currentPassword: '', ...emptyPassword },
    fields: {
      currentPassword: { rules: [required(t('profile.enterPassword'))] },
      ...newPasswordFields(),
    },
    onSubmit: ({ currentPassword, password }) => void change(currentPassword, password),
  })

  const titled = (text: string) => ({ title: text, placeholder: text })

  return (
    <FormScreen
      title={t('profile.ChangePasswordTitle')}
      text={t('profile.ChangePasswordDescription')}
      footer={
        <VQButton
          type="solid"
          title={t('profile.ChangePasswords')}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <PasswordField
        {...titled(t('profile.CurrentPassword'))}
        {...form.field('currentPassword')}
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.NewPassword'))}
        {...form.field('password')}
        isNew
        returnKeyType="next"
      />
      <PasswordField
        {...titled(t('profile.ConfirmNewPassword'))}
        {...form.field('confirmPassword')}
        isNew
        returnKeyType="done"
      />
      <TextLink onPress={() => navigation.navigate('ForgetPasswordOTP')}>
        {t('profile.ForgetPassword')}
      </TextLink>
    </FormScreen>
  )
}
