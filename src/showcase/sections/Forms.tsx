import { useState } from 'react'
import { t } from '../../i18n'
import type { PickedFile } from '../../platform/picker/types'
import { recordsOf, type AskedField } from '../../shared/askedFields'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { DateField } from '../../shared/components/fields/DateField'
import { PickField } from '../../shared/components/fields/PickField'
import { FormFields } from '../../shared/components/fields/FormFields'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useForm } from '../../shared/useForm'
import { englishReplaceRegEx } from '../../utils/inputRules'
import { payable, required } from '../../utils/rules'
import { State } from '../State'

type Purpose = { Value: string; Txt: string }

const purposes: Purpose[] = [
  { Value: '1', Txt: 'Salary of a household employee' },
  { Value: '2', Txt: 'Rent' },
  { Value: '3', Txt: 'Family support' },
]

/** Forms as they are built in screens. */
export const Forms = () => (
  <>
    <State name="useForm: AmountField, PickField, DateField, ChoiceField, CheckBox">
      <Transfer />
    </State>
    <State name="FormFields: a form as a list of records">
      <Listed />
    </State>
  </>
)

function Transfer() {
  const [sent, setSent] = useState('')
  const form = useForm({
    initial: {
      name: '',
      amount: '',
      purpose: null as Purpose | null,
      date: '',
      repeats: '' as '' | 'once' | 'week' | 'month',
      isAgreed: false,
      isSure: '',
    },
    fields: {
      name: { filter: englishReplaceRegEx, rules: [required(t('IBAN.EnterFullName'))] },
      amount: { rules: [payable(100_000)] },
      purpose: { rules: [required(t('IBAN.purpose'))] },
      date: {
        isVisible: ({ repeats }) => repeats === 'month',
        rules: [required(t('Login.PleaseEnterDOB'))],
      },
      repeats: { rules: [required(t('General.SelectOption'))] },
      isAgreed: { rules: [required(t('IBAN.purpose'))] },
    },
    onSubmit: (values) => setSent(JSON.stringify(values)),
  })
  return (
    <>
      <VQTextField
        title={t('IBAN.fullName')}
        placeholder={t('IBAN.fullNameLabel')}
        {...form.field('name')}
      />
      <AmountField {...form.field('amount')} />
      <PickField
        title={t('IBAN.TransferPurpose')}
        placeholder={t('IBAN.SelectTransferPurpose')}
        rows={purposes}
        show="Txt"
        {...form.field('purpose')}
      />
      <ChoiceField
        isRow
        options={[
          { value: 'yes', text: t('General.confirm') },
          { value: 'no', text: t('profile.Cancel') },
        ]}
        {...form.field('isSure')}
      />
      <ChoiceField
        title={t('General.SelectOption')}
        options={[
          { value: 'once', text: 'Once' },
          { value: 'week', text: 'Every week' },
          { value: 'month', text: 'Every month', description: 'On the day that you choose' },
        ]}
        {...form.field('repeats')}
      />
      <ChoiceField
        isRow
        title="Colour"
        options={[
          { value: 'pink', text: 'Pink', color: ink.accent },
          { value: 'green', text: 'Green', color: AppColors.green },
        ]}
        value="pink"
      />
      {form.isVisible('date') && (
        <DateField title={t('Login.DateOfBirth')} {...form.field('date')} />
      )}
      <CheckBox
        label={t('TapToPay.TermsandConditions')}
        title={
          <>
            {t('TapToPay.ByClickingontheEnablebuttonyouacceptour')}{' '}
            <TextLink onPress={() => {}}>{t('TapToPay.TermsandConditions')}</TextLink>
          </>
        }
        {...form.field('isAgreed')}
      />
      <VQButton type="solid" title={t('General.Next')} onPress={form.submit} />
      <AnnouncedText>{sent}</AnnouncedText>
    </>
  )
}

const noWork = {
  works: '' as 'yes' | 'no' | '',
  job: {
    title: '',
    since: '',
    salary: '',
    phone: '',
    city: null as object | null,
    badge: null as PickedFile | null,
    slip: null as PickedFile | null,
  },
  code: 'JO-1002',
  isTrue: false,
}

type Work = typeof noWork

const ofWorkers = { isVisible: ({ works }: Work) => works === 'yes' }

function Listed() {
  const required = t('General.SelectOption')
  const asked: AskedField<Work>[] = [
    {
      name: 'works',
      as: 'choice',
      title: 'Do you work?',
      options: [
        { value: 'yes', text: t('General.yes') },
        { value: 'no', text: t('General.no') },
      ],
      required,
    },
    {
      ...ofWorkers,
      name: 'job.title',
      as: 'text',
      title: 'Job',
      maxLength: 20,
      filter: englishReplaceRegEx,
      required,
    },
    {
      ...ofWorkers,
      name: 'job.city',
      as: 'pick',
      title: 'City',
      rows: [
        { id: 1, name: 'Amman', nameAr: 'عمّان' },
        { id: 2, name: 'Irbid', nameAr: 'إربد' },
      ],
      show: 'name',
      required,
      isRequired: ({ job }) => !!job.title,
    },
    { ...ofWorkers, name: 'job.since', as: 'date', title: 'Since', maximum: '31/12/2026' },
    { ...ofWorkers, name: 'job.salary', as: 'amount', title: 'Salary', required },
    { ...ofWorkers, name: 'job.phone', as: 'phone', title: 'Phone at work', required },
    { ...ofWorkers, name: 'job.badge', as: 'photo', title: 'Badge', required },
    { ...ofWorkers, name: 'job.slip', as: 'file', title: 'Salary slip', required },
    {
      name: 'code',
      as: 'text',
      title: 'Given by the bank',
      isEditable: () => false,
    },
    { name: 'isTrue', as: 'tick', title: 'All of this is true', required },
  ]
  const form = useForm({
    initial: noWork,
    fields: recordsOf(asked),
  })
  return (
    <>
      <FormFields asked={asked} form={form} />
      <VQButton type="solid" title={t('General.Next')} onPress={form.submit} />
    </>
  )
}
