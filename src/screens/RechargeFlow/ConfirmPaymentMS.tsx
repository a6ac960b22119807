import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { Panel } from '../../shared/components/content/Panel'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { toFils } from '../../utils/amounts'
import { getMobileNumber } from '../../utils/mobileNumbers'
import type { RechargeStackRoutes } from './routes'

type Props = ScreenProps<'RechargeFlowConfirmPaymentMS', RechargeStackRoutes>

/** Shows a line's monthly subscription and its price before paying. */
export function ConfirmPaymentMS({ navigation, route }: Props) {
  const { phoneNumber, MSType, AmountWithTax } = route.params.inquiredData
  const confirm = () =>
    navigation.navigate('PaymentScreen', {
      dataToProcess: {
        paymentType: 'Monthly Subscription Recharge',
        IsHaveReceipt: false,
        FavoriteData: { type: '1', searchValue: getMobileNumber(phoneNumber) },
        MSRechargeData: { phoneNumber },
      },
    })
  return (
    <PayingFormScreen
      title={t('RechargeFlow.ConfirmPayment')}
      text={t('RechargeFlow.RYourFamily')}
      footer={<VQButton type="solid" title={t('RechargeFlow.Confirm')} onPress={confirm} />}
    >
      <Panel>
        <ValueRow label={t('RechargeFlow.MobileNumber')} value={phoneNumber} />
        <ValueRow label={t('RechargeFlow.VoucherType')} value={MSType} />
        <ValueRow label={t('RechargeFlow.VoucherAmount')} fils={toFils(AmountWithTax)} isStrong />
      </Panel>
    </PayingFormScreen>
  )
}
