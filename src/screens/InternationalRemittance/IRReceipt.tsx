import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { irPDF } from '../../services/receipts'
import { AppText } from '../../shared/components/content/AppText'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Panel } from '../../shared/components/content/Panel'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { useDraft } from '../../shared/useDraft'
import { useReceipt } from '../../shared/useReceipt'
import { fillIRSettings } from '../../store/flowForms'
import { toFils } from '../../utils/amounts'
import { foreignAmount } from '../../utils/foreignAmount'
import { fullName } from './namesAsked'
import type { RemittanceStackRoutes } from './routes'
import { ShareHeading } from './ShareHeading'

/** The receipt of a remittance, with the number that the receiver needs to collect it. */
export function IRReceipt({ navigation }: { navigation: Navigation<RemittanceStackRoutes> }) {
  const { values: draft } = useDraft(fillIRSettings)

  const { firstName, middleName, lastName, Calculation = {}, MTCN = '', SenderName = '' } = draft
  const { amount = '', wuFees = '', totalAmount = '', recipientGets = '' } = Calculation
  const received = foreignAmount(recipientGets, draft.Currency?.Code ?? '')
  const discount = toFils(amount) + toFils(wuFees) - toFils(totalAmount)
  const country = draft.Country?.Description ?? ''
  const deliveryOption = draft.DeliveryService?.Description ?? ''
  const leave = () => navigation.navigate('HomeScreen')

  const receipt = useReceipt(irPDF, {
    recipientName: fullName(firstName, lastName),
    recipientGets: `${recipientGets} ${draft.Currency?.Code ?? ''}`,
    country,
    deliveryOption,
    referenceId: draft.Refrence ?? '',
    mtcn: MTCN,
    totalEarnedPoint: draft.TotalEarnedPoint ?? '',
    amount,
    feesAmnt: wuFees,
    totalAmount,
  })

  return (
    <FormScreen
      onClose={leave}
      footer={<VQButton type="solid" title={t('General.done')} onPress={leave} />}
    >
      <View style={styles.page}>
        <View style={styles.ticket}>
          <AppText size="label" textAlign="center" color={ink.strong}>
            {t('IRFlow.PickUpCash')}
          </AppText>
          <AppText size="note" color={ink.soft} mt={space.l}>
            {t('IRFlow.MTCN')}
          </AppText>
          <AppText size="display" selectable color={ink.strong}>
            {MTCN}
          </AppText>
        </View>
        <AppText textAlign="center" color={ink.soft}>
          {t('IRFlow.EarnedPoints')} {`{${draft.TotalEarnedPoint ?? ''}}`}
        </AppText>
        <ShareHeading
          onShare={receipt.open}
          isLoading={receipt.isLoading}
          isLost={receipt.isLost}
        />
        <Panel>
          <ValueRow label={t('IRFlow.SenderName')} value={SenderName} />
          <ValueRow
            label={t('IRFlow.RecipientName')}
            value={fullName(firstName, middleName, lastName)}
          />
          <ValueRow label={t('IRFlow.RecipientGets')} value={received} />
          <ValueRow label={t('IRFlow.Country')} value={country} />
          <ValueRow label={t('IRFlow.DeliveryOption')} value={deliveryOption} />
          <ValueRow label={t('IRFlow.SentAmount')} fils={toFils(amount)} />
          <ValueRow label={t('IRFlow.Fees')} fils={toFils(wuFees)} />
          {discount > 0 && <ValueRow label={t('PaymentFlow.CodeDiscount')} fils={-discount} />}
          <ValueRow isStrong label={t('IRFlow.TotalAmount')} fils={toFils(totalAmount)} />
        </Panel>
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  page: { gap: space.l },
  ticket: {
    alignItems: 'center',
    padding: space.xl,
    borderRadius: 16,
    backgroundColor: ink.tint,
  },
})
