import { t } from '../../i18n'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'

export function SetPassword() {
  const { change, next } = useDraftPage(classicRegistration, 'SetPassword')
  return (
    <NewPasswordForm
      title={t('Login.AppPassword')}
      confirmTitle={t('Login.ConfirmPasswordPlaceHolder')}
      confirmPlaceholder={t('Login.ConfirmNewPassword')}
      onSubmit={(password) => {
        change({ password })
        next()
      }}
    />
  )
}
