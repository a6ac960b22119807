import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { BillerPostPaid, BillerPrePaid, Payment } from '../../payments/descriptor'
import { BillerPrepaidInquiry, BillersInquiry } from '../../services/bills'
import type { BillInquiryParams } from '../../shared/billers'
import { AmountField } from '../../shared/components/fields/AmountField'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { useAppSelector } from '../../store/store'
import { plainDinars, toFils } from '../../utils/amounts'
import { BillNumberReplaceRegEx } from '../../utils/inputRules'
import { payable, required } from '../../utils/rules'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

/** The service that is billed, also where one of its options was chosen. */
const serviceOf = (params: BillInquiryParams) =>
  params.type === 3 ? params.Service.billerServices[0] : params.Service

/** A bill of the national network: asks what is due and hands it over to be paid or kept. */
export function BillInquiry({ navigation, route }: ScreenProps<'BillInquiry', BillStackRoutes>) {
  const { Biller, Service, type, billerNumber = '' } = route.params
  const service = serviceOf(route.params)
  const isAdding = useAppSelector((state) => state.addFavorite.addFavorite.addBill)
  const inquire = useInquiry({ title: t('Bills.InquiryError'), lost: t('Bills.TryLater') })
  // Only pre-paid services may do without.
  const hasNumber = !service || service.type !== 'Prepaid' || service.billingNoRequired

  const names = (type === 3 ? [service?.name, Service.name] : [Service.name]).map(localized)

  const { field, values, isVisible, submit } = useForm({
    initial: { billingNo: billerNumber, amount: '', BillName: '' },
    fields: {
      billingNo: {
        isVisible: () => hasNumber,
        filter: BillNumberReplaceRegEx,
        rules: [required(t('Bills.BillNumberVal'))],
      },
      amount: {
        isVisible: () => type === 2,
        rules: [required(t('Bills.PleaseEnterCorrectAmount')), payable()],
      },
      BillName: { isVisible: () => isAdding, rules: [required(t('PaymentFlow.EnterBillName'))] },
    },
    onSubmit({ billingNo, amount, BillName }) {
      const ServiceType = service?.serviceType ?? ''
      const pay = (payment: Payment) =>
        navigation.navigate('PaymentScreen', {
          dataToProcess: {
            ...payment,
            IsHaveReceipt: true,
            FavoriteData: { type: '2', searchValue: billingNo },
          },
          BillingName: BillName.trim(),
        })
      const bill = {
        biller_code: Biller.code,
        billingNo,
        service_type: ServiceType,
        billerName: localized(Biller.name),
        serviceName: names.join(' \n '),
        categoryName: localized(Biller.categories[0]?.name) || t('Bills.General'),
      }
      const asked = { BillerCode: Biller.code, BillingNo: billingNo, ServiceType }

      if (type === 1)
        return void inquire(BillersInquiry(asked), ({ allowPart, ...due }) => {
          const BillerPostPaid: BillerPostPaid = {
            ...bill,
            ...due,
            allowPart: allowPart === 'true',
          }
          pay({ paymentType: 'BillersPostPaid', BillerPostPaid })
        })
      const PrepaidCat = type === 3 ? Service.identifier : ''
      void inquire(
        BillerPrepaidInquiry({ ...asked, DueAmount: amount, PrepaidCat }),
        ({ dueAmnt, feesAmnt, ...codes }) => {
          const withoutFees = plainDinars(toFils(dueAmnt) - (toFils(feesAmnt) || 0))
          const BillerPrePaid: BillerPrePaid = { ...bill, ...codes, feesAmnt, dueAmnt: withoutFees }
          pay({ paymentType: 'BillersPrePaid', BillerPrePaid })
        },
      )
    },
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
        <ValueRow label={t('Bills.ServiceName')} value={names.join('\n')} />
      </View>
      {isVisible('billingNo') && (
        <VQTextField
          type="input"
          title={t('Bills.BillingNumber')}
          placeholder={t('Bills.EnterBillingNumber')}
          isFocus
          autoCorrect={false}
          {...field('billingNo')}
        />
      )}
      {isVisible('amount') && <AmountField title={t('Bills.Amount')} {...field('amount')} />}
      {isVisible('BillName') && (
        <VQTextField
          type="input"
          title={t('Bills.billName')}
          placeholder={t('Bills.billName')}
          isFocus
          {...field('BillName')}
        />
      )}
    </InquiryScreen>
  )
}

const styles = StyleSheet.create({ service: { marginHorizontal: 10, marginBottom: space.l } })
