import { t } from '../../i18n'
import { VQTextField, type VQTextFieldProps } from '../../shared/components/fields/VQTextField'

const looks = () => ({
  iban: { title: t('IBAN.IBAN'), placeholder: 'JO', autoCorrect: false },
  fullName: { title: t('IBAN.fullName'), placeholder: t('IBAN.fullNameLabel'), maxLength: 100 },
  address: { title: t('IBAN.Address'), maxLength: 150 },
  note: {
    title: t('TransferMoney.AddNote'),
    placeholder: t('TransferMoney.Note'),
    maxLength: 100,
  },
})

type Props = VQTextFieldProps & { name: keyof ReturnType<typeof looks> }

/** What several forms of the flow ask looks alike in all of them: `<TransferField {...field('iban')} />` */
export const TransferField = (field: Props) => (
  <VQTextField type="input" isFocus {...looks()[field.name]} {...field} />
)
