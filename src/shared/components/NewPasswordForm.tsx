/*
 * Lets a holder type a new password twice and hands it on once it is accepted. Values and messages
 * live together in one `entry`, which `typePassword` and `submitPassword` turn into the next one;
 * the rules are theirs, and this component just stores and draws the result.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { t } from '../../i18n'
import { emptyPasswordEntry, submitPassword, typePassword } from '../newPassword'
import { FormScreen, type FormScreenProps } from './FormScreen'
import { PasswordField } from './PasswordField'
import { VQButton } from './VQButton'

type Props = Pick<FormScreenProps, 'title' | 'onBack' | 'onClose'> &
  Partial<Pick<FormScreenProps, 'children'>> & {
    confirmTitle: string
    confirmPlaceholder: string
    /** Receives a strong password that was typed twice. */
    onSubmit: (password: string) => void
    isBusy?: boolean
    isDisabled?: boolean
  }

/** The page on which a holder chooses the password; `children` stand under its fields. */
export function NewPasswordForm({
  confirmTitle,
  confirmPlaceholder,
  onSubmit,
  isBusy,
  isDisabled,
  children,
  ...page
}: Props) {
  const [entry, setEntry] = useState(emptyPasswordEntry)
  // Lets the keyboard's "next" key on the first field move the focus to the second.
  const confirmation = useRef<ComponentRef<typeof PasswordField>>(null)

  // Builds on the last entry rather than on the drawn one, so two changes before the next render,
  // such as both fields being filled at once, are both kept. The field's `name` must be a key of
  // `values`, as the cast does not check it.
  const change = (name: string, text: string) =>
    setEntry((last) => typePassword(last, name as keyof typeof last.values, text))
  const submit = () => {
    const result = submitPassword(entry)
    // Stored whether accepted or not, so that the messages of a refusal can appear.
    setEntry(result.entry)
    if (result.isAccepted) onSubmit(entry.values.password)
  }

  return (
    <FormScreen
      {...page}
      heading={t('Login.SetPassword')}
      text={t('Login.SetYourPassword')}
      footer={
        <VQButton
          type="solid"
          title={t('General.confirm')}
          disabled={isDisabled}
          loading={isBusy}
          onPress={submit}
        />
      }
    >
      <PasswordField
        name="password"
        value={entry.values.password}
        onChange={change}
        error={entry.errors.password}
        isNew
        autoFocus
        returnKeyType="next"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordField
        ref={confirmation}
        name="confirmPassword"
        title={confirmTitle}
        placeholder={confirmPlaceholder}
        value={entry.values.confirmPassword}
        onChange={change}
        error={entry.errors.confirmPassword}
        isNew
        returnKeyType="done"
      />
      {children}
    </FormScreen>
  )
}
