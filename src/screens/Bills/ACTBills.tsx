import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQBillBillInquiry } from '../../services/bills'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useForm } from '../../shared/useForm'
import { codeReplaceRegEx } from '../../utils/inputRules'
import { required } from '../../utils/rules'
import { terminalBill } from './terminalBill'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

/** Inquires about all bills of a container terminal customer, or about one of them. */
export function ACTBills({ navigation }: ScreenProps<'ACTBills', BillStackRoutes>) {
  const inquire = useInquiry()
  const { field, submit } = useForm({
    initial: { customerID: '', billNumber: '' },
    fields: {
      customerID: {
        filter: codeReplaceRegEx,
        maxLength: 20,
        rules: [required(t('Bills.billCustomerVal'))],
      },
      billNumber: { filter: codeReplaceRegEx, maxLength: 20 },
    },
    onSubmit: (formData) =>
      void inquire(
        () => VQBillBillInquiry(terminalBill(formData)),
        ({ ExtraData }) => navigation.navigate('ACTAmount', { formData, ACTData: ExtraData }),
      ),
  })
  return (
    <InquiryScreen
      title={t('Bills.ACTTitle')}
      text={t('Bills.ACTDes')}
      hasOpenBalance
      onInquire={submit}
    >
      <VQTextField
        title={t('Bills.CustomerId')}
        placeholder={t('Bills.CustomerId')}
        {...field('customerID')}
      />
      <VQTextField
        title={t('Bills.BillNumber')}
        placeholder={t('Bills.BillNumber')}
        {...field('billNumber')}
      />
    </InquiryScreen>
  )
}
