import { isRTL, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { SAME_PASSWORD } from '../../services/credentialServices'
import { ForgetPassword } from '../../services/loginServices'
import { replaceCredential } from '../../session/replaceCredential'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'
import type { ProfileStackRoutes } from './routes'

/** Asks for a new password to replace a forgotten one. */
export default function ProfileSetPasswordNewCustomer({
  navigation,
  route,
}: ScreenProps<'SetPasswordNewCustomer', ProfileStackRoutes>) {
  const { isBusy, run } = useStep()

  const submit = (password: string) =>
    run(async ({ ask, tell }) => {
      const change = {
        UserName: holderNow().walletId ?? '',
        NewPassword: password,
        VerificationCode: route.params.code,
      }
      await ask(
        replaceCredential('password', password, () => ForgetPassword(change)),
        {
          onRefused: ({ message }) => {
            const isSame = message === SAME_PASSWORD
            tell({
              icon: 'error',
              title: t(isSame ? 'profile.similerPassword' : 'profile.PleaseTryAgain'),
              // The server has this message in English only.
              text: isSame && isRTL() ? t('profile.differentPassword') : message,
            })
          },
          advice: t('profile.ChangeUnknown'),
        },
      )
      tell({
        icon: 'success',
        title: t('profile.Success'),
        text: t('profile.passwordChanged'),
        onPress: () => navigation.navigate('HomeScreen'),
      })
    })

  return (
    <NewPasswordForm
      title={t('profile.Set Password')}
      heading={t('profile.Set Password')}
      text={t('profile.passwordDescription')}
      button={t('profile.Save')}
      placeholder={t('profile.Password')}
      confirmTitle={t('profile.ConfirmPassword')}
      confirmPlaceholder={t('profile.ConfirmPassword')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
