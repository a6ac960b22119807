import { t } from '../../../i18n'
import { codeReplaceRegEx } from '../../../utils/inputRules'
import { required } from '../../../utils/rules'
import { useForm } from '../../useForm'
import { DateField } from './DateField'
import { FormScreen, type FormScreenProps } from '../pages/FormScreen'
import { VQButton } from '../buttons/VQButton'
import { VQTextField } from './VQTextField'

/** The birth date is "DD/MM/YYYY". */
export type Identity = { idNumber: string; dateOfBirth: string }

type Props = Pick<FormScreenProps, 'title' | 'heading' | 'text'> & {
  idPlaceholder: string
  /** The latest birth date that can be picked. */
  lastDate: string
  button: string
  onSubmit: (identity: Identity) => void
  isBusy?: boolean
}

/** The page on which a holder confirms their identity with an ID number and birth date. */
export function IdentityForm({
  idPlaceholder,
  lastDate,
  button,
  onSubmit,
  isBusy,
  ...page
}: Props) {
  const form = useForm({
    initial: { idNumber: '', dateOfBirth: '' } as Identity,
    fields: {
      idNumber: {
        filter: codeReplaceRegEx,
        maxLength: 100,
        rules: [required(t('Login.PleasEnterNationalID'))],
      },
      dateOfBirth: { rules: [required(t('Login.PleaseEnterDOB'))] },
    },
    onSubmit,
  })
  return (
    <FormScreen
      {...page}
      footer={<VQButton type="solid" title={button} loading={isBusy} onPress={form.submit} />}
    >
      <VQTextField
        {...form.field('idNumber')}
        title={t('Login.NationalID')}
        isFocus={false}
        placeholder={idPlaceholder}
        // The browser must not offer the ID to the next user of this phone.
        autoComplete="off"
        autoFocus
        returnKeyType="done"
      />
      <DateField
        {...form.field('dateOfBirth')}
        title={t('Login.DateOfBirth')}
        maximum={lastDate}
        first={lastDate}
      />
    </FormScreen>
  )
}
