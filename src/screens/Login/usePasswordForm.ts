import { isRTL, t } from '../../i18n'
import { useForm } from '../../shared/useForm'
import { required } from '../../utils/rules'

/** Password form of the sign-in. It has no format rules, since only the server can check the password. */
export const usePasswordForm = (onSubmit: (password: string) => void) =>
  useForm({
    initial: { password: '' },
    fields: { password: { check: [], rules: [required(t('Login.WrongPassword'))] } },
    onSubmit: ({ password }) => onSubmit(password),
  })

/** Whether the server refuses the password because the wallet is blocked. */
export const isBlocked = (message: string) => /block/i.test(message)

/** The error under the field for a refused password. The server's own message is in English only. */
export function refusalText(message: string) {
  if (!isBlocked(message)) return t('Login.WrongPassword')
  return isRTL() ? t('Login.BlockedTitle') : message
}
