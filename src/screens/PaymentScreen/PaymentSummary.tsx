import Download from 'lucide/dist/esm/icons/download.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BillerPDF } from '../../services/receipts'
import { AppColors } from '../../shared/colors'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useReceipt } from '../../shared/useReceipt'
import { exactDinars, toFils } from '../../utils/amounts'
import type { PayingRoutes } from './routes'
import { Details, Totals } from './Summary'

function askForReceipt({ dataToProcess, payment: { footer } }: PayingRoutes['PaymentSummary']) {
  const isPrePaid = dataToProcess.paymentType === 'BillersPrePaid'
  const bill = isPrePaid ? dataToProcess.BillerPrePaid : dataToProcess.BillerPostPaid
  // The amounts stand below each other on the receipt, so all have three decimals.
  return BillerPDF({
    receiptType: dataToProcess.paymentType,
    categoryName: bill.categoryName,
    billerName: bill.billerName,
    service_type: isPrePaid ? bill.serviceName : bill.service_type,
    billingNo: bill.billingNo,
    dueAmnt: exactDinars(toFils(bill.dueAmnt)),
    amount: exactDinars(footer.amount),
    feesAmnt: exactDinars(toFils(bill.feesAmnt)),
    totalAmount: exactDinars(footer.totalAmount),
  })
}

/** The receipt of a bill that was paid. */
export function PaymentSummary({ navigation, route }: ScreenProps<'PaymentSummary'>) {
  const { payment } = route.params
  const receipt = useReceipt(askForReceipt, route.params)
  const leave = () => navigation.navigate('HomeScreen')
  return (
    <FormScreen
      onClose={leave}
      heading={t('PaymentFlow.Receipt')}
      footer={
        <View style={styles.buttons}>
          <VQButton
            type="outline"
            title={t(receipt.isLost ? 'PaymentFlow.TryAgain' : 'PaymentFlow.OpenReceipt')}
            icon={<Icon of={Download} size={20} color={AppColors.outlineBlue} />}
            loading={receipt.isLoading}
            onPress={receipt.open}
          />
          <VQButton type="solid" title={t('CICO.Done')} onPress={leave} />
        </View>
      }
    >
      <View style={styles.page}>
        <Details rows={payment.headerRows} />
        <Totals {...payment.footer} />
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  page: { gap: space.l },
  buttons: { gap: space.m },
})
