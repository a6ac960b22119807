import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { ink, space } from '../../shared/theme'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { plainDinars, toFils } from '../../utils/amounts'
import { payable, required } from '../../utils/rules'
import { terminalBill } from './terminalBill'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'

/** Asks how much of the container terminal's bill to pay. */
export function ACTAmount({ navigation, route }: ScreenProps<'ACTAmount', BillStackRoutes>) {
  const { formData, ACTData } = route.params
  const { balance } = useBalance()
  const due = toFils(ACTData.dueAmnt)
  const { field, values, set, submit } = useForm({
    initial: { isFull: false, amount: '' },
    fields: {
      amount: {
        rules: [
          required(t('CorporateFlow.PleaseEnterCorrectAmount')),
          (amount) => toFils(amount) === 0 && t('Bills.PaymentAmount'),
          payable(balance),
        ],
      },
    },
    onSubmit({ amount }) {
      const { BillerCode, ServiceType } = terminalBill(formData)
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'ACTBills',
          ACTBillsData: {
            Billercode: BillerCode,
            billingNo: formData.billNumber,
            customerID: formData.customerID,
            dueAmnt: ACTData.dueAmnt,
            amountData: amount,
            service_type: ServiceType,
          },
          IsHaveReceipt: false,
          FavoriteData: { type: '2', searchValue: formData.billNumber },
        },
      })
    },
  })
  return (
    <InquiryScreen
      title={t('Bills.ACTTitle')}
      text={t('Bills.ACTDes')}
      hasOpenBalance
      onInquire={submit}
    >
      <Panel style={styles.panel}>
        <ValueRow label={t('Bills.totalACTbills')} fils={due} isStrong />
        <View style={styles.full}>
          <AppText size="label" color={ink.soft}>
            {t('Bills.PayFullAmount')}
          </AppText>
          <VQSwitch
            label={t('Bills.PayFullAmount')}
            value={values.isFull}
            onChange={(isFull) => set({ isFull, amount: isFull ? plainDinars(due) : '' })}
          />
        </View>
      </Panel>
      <AmountField title={t('Bills.Amount')} editable={!values.isFull} {...field('amount')} />
      <AppText size="note" color={ink.soft} mt={space.s}>
        {t('Bills.feesInfo')}
      </AppText>
    </InquiryScreen>
  )
}

const styles = StyleSheet.create({
  panel: { marginBottom: space.xl },
  full: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
