import Download from 'lucide/dist/esm/icons/download.mjs'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { links } from '../../platform/links'
import { APIUrl } from '../../services/core/httpClient'
import { BillerPDF } from '../../services/receipts'
import { AppColors } from '../../shared/colors'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { noAnswer } from '../../shared/messages'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { plainDinars } from '../../utils/amounts'
import type { PayingRoutes } from './routes'
import { Details, Totals } from './Summary'

function askForReceipt({ dataToProcess, payment: { footer } }: PayingRoutes['PaymentSummary']) {
  const isPrePaid = dataToProcess.paymentType === 'BillersPrePaid'
  const bill = isPrePaid ? dataToProcess.BillerPrePaid : dataToProcess.BillerPostPaid
  return BillerPDF({
    receiptType: dataToProcess.paymentType,
    categoryName: bill.categoryName,
    billerName: bill.billerName,
    service_type: isPrePaid ? bill.serviceName : bill.service_type,
    billingNo: bill.billingNo,
    dueAmnt: bill.dueAmnt,
    amount: plainDinars(footer.amount),
    feesAmnt: bill.feesAmnt,
    totalAmount: plainDinars(footer.totalAmount),
  })
}

/** The receipt of a bill that was paid. */
export function PaymentSummary({ navigation, route }: ScreenProps<'PaymentSummary'>) {
  const { payment } = route.params
  const { say } = useContext(MessageContext)
  const receipt = useAnswer(askForReceipt, route.params)
  const leave = () => navigation.navigate('HomeScreen')
  // Browsers open a new tab only directly after a press, so the file's address is loaded beforehand.
  const open = () =>
    receipt.data
      ? void links.open(APIUrl + receipt.data).catch(() => say(noAnswer()))
      : void receipt.reload()
  return (
    <FormScreen
      onClose={leave}
      heading={t('PaymentFlow.Receipt')}
      footer={
        <View style={styles.buttons}>
          <VQButton
            type="outline"
            title={t(receipt.trouble ? 'PaymentFlow.TryAgain' : 'PaymentFlow.OpenReceipt')}
            icon={<Icon of={Download} size={20} color={AppColors.outlineBlue} />}
            loading={receipt.isLoading}
            onPress={open}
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
