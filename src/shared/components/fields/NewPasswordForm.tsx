import { t } from '../../../i18n'
import { emptyPassword, newPasswordFields } from '../../newPassword'
import { useForm } from '../../useForm'
import { FormScreen, type FormScreenProps } from '../pages/FormScreen'
import { PasswordField } from './PasswordField'
import { VQButton } from '../buttons/VQButton'

type Props = Pick<FormScreenProps, 'title' | 'heading' | 'text' | 'onBack' | 'onClose'> &
  Partial<Pick<FormScreenProps, 'children'>> & {
    placeholder?: string
    confirmTitle: string
    confirmPlaceholder: string
    button?: string
    /** Called with a strong password that was typed twice. */
    onSubmit: (password: string) => void
    isBusy?: boolean
    isDisabled?: boolean
  }

/** The page on which a holder chooses the password; `children` are shown under its fields. */
export function NewPasswordForm({
  placeholder = t('Login.PasswordPlaceholder'),
  confirmTitle,
  confirmPlaceholder,
  button = t('Login.Submit'),
  onSubmit,
  isBusy,
  isDisabled,
  children,
  ...page
}: Props) {
  const form = useForm({
    initial: emptyPassword,
    fields: newPasswordFields(),
    onSubmit: ({ password }) => onSubmit(password),
  })

  return (
    <FormScreen
      heading={t('Login.SetPassword')}
      text={t('Login.SetYourPassword')}
      {...page}
      footer={
        <VQButton
          type="solid"
          title={button}
          disabled={isDisabled}
          loading={isBusy}
          onPress={form.submit}
        />
      }
    >
      <PasswordField
        {...form.field('password')}
        placeholder={placeholder}
        isNew
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...form.field('confirmPassword')}
        title={confirmTitle}
        placeholder={confirmPlaceholder}
        isNew
        returnKeyType="done"
      />
      {children}
    </FormScreen>
  )
}
