import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VozaPostPaidInquiry } from '../../services/bills'
import { MobileNumberInput } from '../../shared/components/fields/MobileNumberInput'
import { useForm } from '../../shared/useForm'
import { receiverOf } from '../../utils/mobileNumbers'
import { required } from '../../utils/rules'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

/** Inquires about the bill of a phone line, of Voza or of Mada. */
export function VozaBills({ navigation, route }: ScreenProps<'VozaBills', BillStackRoutes>) {
  const isOurs = !!route.params?.vozaBills
  const inquire = useInquiry()
  const { field, submit } = useForm({
    initial: { bParty: '' },
    fields: {
      bParty: { rules: [required(t('Bills.EnterSubscriptionNumber'))] },
    },
    onSubmit(values) {
      const bParty = receiverOf(values.bParty)
      void inquire(
        () => VozaPostPaidInquiry({ BParty: bParty }),
        ({ Balance }) =>
          navigation.navigate('PaymentScreen', {
            dataToProcess: {
              paymentType: isOurs ? 'VozaBills' : 'MadaBills',
              VozaBillsData: { amount: Balance, bParty },
              IsPromoCode: true,
              IsHaveReceipt: false,
            },
          }),
      )
    },
  })

  return (
    <InquiryScreen
      title={t(isOurs ? 'Bills.voza' : 'Bills.Mada')}
      text={t(isOurs ? 'Bills.vozaBills' : 'Bills.MadaBills')}
      hasOpenBalance
      onInquire={submit}
    >
      <MobileNumberInput
        isSubscription
        navigation={navigation}
        textTitle={t('Bills.SubscriptionNumber')}
        placeholder={t('Bills.SubscriptionNumber')}
        {...field('bParty')}
      />
    </InquiryScreen>
  )
}
