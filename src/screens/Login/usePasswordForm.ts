import { t } from '../../i18n'
import { useForm } from '../../shared/useForm'
import { required } from '../../utils/rules'

/** Password form of the sign-in. It has no format rules, since only the server can check the password. */
export const usePasswordForm = (onSubmit: (password: string) => void) =>
  useForm({
    initial: { password: '' },
    fields: { password: { check: [], rules: [required(t('Login.WrongPassword'))] } },
    onSubmit: ({ password }) => onSubmit(password),
  })
