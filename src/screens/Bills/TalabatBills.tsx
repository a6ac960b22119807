import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQBillBillInquiry } from '../../services/bills'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useForm } from '../../shared/useForm'
import { withoutBlanks } from '../../utils/inputRules'
import { required } from '../../utils/rules'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

const biller = { BillerCode: '1001', ServiceType: 'TALABATPAYSRV1' } as const

/** Inquires about a delivery rider's dues. */
export function TalabatBills({ navigation }: ScreenProps<'TalabatBills', BillStackRoutes>) {
  const inquire = useInquiry()
  const { field, submit } = useForm({
    initial: { number: '' },
    fields: {
      number: { filter: withoutBlanks, rules: [required(t('Bills.\u064dRiderDes'))] },
    },
    onSubmit: ({ number }) =>
      void inquire(
        () => VQBillBillInquiry({ ...biller, BillingNo: number }),
        ({ ExtraData }) =>
          navigation.navigate('PaymentScreen', {
            dataToProcess: {
              paymentType: 'TalabatBills',
              TalabatBillsData: {
                ...ExtraData,
                Billercode: biller.BillerCode,
                billingNo: number,
                allowPart: true,
                serviceTypeText: t('Bills.TalabatService'),
                service_type: biller.ServiceType,
              },
              IsHaveReceipt: false,
              FavoriteData: { type: '2', searchValue: number },
            },
          }),
      ),
  })
  return (
    <InquiryScreen
      title={t('Bills.Talabattitle')}
      text={t('Bills.TalabatBills')}
      hasOpenBalance
      onInquire={submit}
    >
      <VQTextField
        title={t('Bills.RiderID')}
        placeholder={t('Bills.\u064dRiderDes')}
        {...field('number')}
      />
    </InquiryScreen>
  )
}
