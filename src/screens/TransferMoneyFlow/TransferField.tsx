import { t } from '../../i18n'
import { VQTextField, type VQTextFieldProps } from '../../shared/components/fields/VQTextField'

const looks = () => ({
  iban: { title: t('IBAN.IBAN'), placeholder: t('IBAN.IBAN') },
  fullName: { title: t('IBAN.fullName'), placeholder: t('IBAN.fullNameLabel') },
  address: { title: t('IBAN.Address'), placeholder: t('IBAN.Address') },
  note: {
    title: t('TransferMoney.AddNote'),
    placeholder: t('TransferMoney.Note'),
    multiline: true,
  },
})

type Props = VQTextFieldProps & { name: keyof ReturnType<typeof looks> }

/** A field that several forms of the flow share: `<TransferField name="iban" {...field('iban')} />` */
export const TransferField = ({ name, ...field }: Props) => (
  <VQTextField {...looks()[name]} {...field} />
)
