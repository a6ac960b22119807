import { t } from '../../i18n'
import { useForm } from '../../shared/useForm'
import { required } from '../../utils/rules'

/** The password that proves who signs in. Only the server knows whether it is right. */
export const usePasswordForm = (onSubmit: (password: string) => void) =>
  useForm({
    initial: { password: '' },
    fields: { password: { check: [], rules: [required(t('Login.WrongPassword'))] } },
    onSubmit: ({ password }) => onSubmit(password),
  })
