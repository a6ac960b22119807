import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AmountField } from '../../shared/components/fields/AmountField'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { useAppSelector } from '../../store/store'
import { codeReplaceRegEx } from '../../utils/inputRules'
import { payable, required } from '../../utils/rules'
import { inquireBill, serviceNames, serviceOf } from './inquireBill'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

/** Inquires about a bill of the national network, to pay it or to save it as a favourite. */
export function BillInquiry({ navigation, route }: ScreenProps<'BillInquiry', BillStackRoutes>) {
  const { Biller, type, billerNumber = '' } = route.params
  const service = serviceOf(route.params)
  const isAdding = useAppSelector((state) => state.addFavorite.addFavorite.addBill)
  const inquire = useInquiry({ title: t('Bills.InquiryError'), lost: t('Bills.TryLater') })
  // Some pre-paid services need no bill number.
  const hasNumber = !service || service.type !== 'Prepaid' || service.billingNoRequired

  const { field, values, isVisible, submit } = useForm({
    initial: { billingNo: billerNumber, amount: '', BillName: '' },
    fields: {
      billingNo: {
        isVisible: () => hasNumber,
        filter: codeReplaceRegEx,
        rules: [required(t('Bills.BillNumberVal'))],
      },
      amount: {
        isVisible: () => type === 2,
        rules: [required(t('Bills.PleaseEnterCorrectAmount')), payable()],
      },
      BillName: { isVisible: () => isAdding, rules: [required(t('PaymentFlow.EnterBillName'))] },
    },
    onSubmit: ({ billingNo, amount, BillName }) =>
      void inquire(
        () => inquireBill(route.params, billingNo, amount),
        (dataToProcess) =>
          navigation.navigate('PaymentScreen', { dataToProcess, BillingName: BillName.trim() }),
      ),
  })

  const isUnfilled = (name: 'billingNo' | 'amount') =>
    isVisible(name) && ['', '0'].includes(values[name].trim())
  return (
    <InquiryScreen
      title={t('Bills.Inquiry')}
      heading={localized(Biller.name)}
      text={t('Bills.PayWithVoza')}
      onInquire={submit}
      isDisabled={isUnfilled('billingNo') || isUnfilled('amount')}
    >
      <View style={styles.service}>
        <ValueRow label={t('Bills.ServiceName')} value={serviceNames(route.params).join('\n')} />
      </View>
      {isVisible('billingNo') && (
        <VQTextField
          title={t('Bills.BillingNumber')}
          placeholder={t('Bills.EnterBillingNumber')}
          {...field('billingNo')}
        />
      )}
      {isVisible('amount') && (
        <AmountField
          title={t('Bills.Amount')}
          placeholder={t('Bills.EnterBillAmount')}
          {...field('amount')}
        />
      )}
      {isVisible('BillName') && (
        <VQTextField
          title={t('Bills.billName')}
          placeholder={t('Bills.billName')}
          {...field('BillName')}
        />
      )}
    </InquiryScreen>
  )
}

const styles = StyleSheet.create({ service: { marginBottom: space.l } })
