import { emptyPin, newPinFields, pinInput, type PinWords } from '../../newPin'
import type { FieldRecords } from '../../formState'
import { useForm } from '../../useForm'
import { VQButton } from '../buttons/VQButton'
import { FormScreen, type FormScreenProps } from '../pages/FormScreen'
import { PasswordField } from './PasswordField'

type Props = Pick<FormScreenProps, 'title' | 'heading' | 'text'> & {
  pinTitle: string
  confirmTitle: string
  placeholder?: string
  button: string
  /** This page's errors for a PIN that is not accepted. */
  words?: PinWords
  /** Replaces the rules that all other pages share. */
  fields?: FieldRecords<typeof emptyPin>
  /** Called with a safe PIN that was typed twice. */
  onSubmit: (pin: string) => void
  isBusy?: boolean
}

/** The page on which a holder chooses the PIN. */
export function NewPinForm({
  pinTitle,
  confirmTitle,
  placeholder,
  button,
  words,
  fields = newPinFields(words),
  onSubmit,
  isBusy,
  ...page
}: Props) {
  const form = useForm({
    initial: emptyPin,
    fields,
    onSubmit: ({ pinCode }) => onSubmit(pinCode),
  })
  return (
    <FormScreen
      {...page}
      footer={<VQButton type="solid" title={button} loading={isBusy} onPress={form.submit} />}
    >
      <PasswordField
        {...pinInput}
        {...form.field('pinCode')}
        title={pinTitle}
        placeholder={placeholder ?? pinTitle}
        autoFocus
        returnKeyType="next"
      />
      <PasswordField
        {...pinInput}
        {...form.field('confirmPinCode')}
        title={confirmTitle}
        placeholder={placeholder ?? confirmTitle}
        returnKeyType="done"
      />
    </FormScreen>
  )
}
