import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ink } from '../../shared/theme'
import { AmountField } from '../../shared/components/fields/AmountField'
import { AppText } from '../../shared/components/content/AppText'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { holderNow } from '../../store/store'
import { payable } from '../../utils/rules'
import type { CardStackRoutes } from './routes'

/** Tops up a virtual card. */
export default function ChargeVisualCard({
  navigation,
  route,
}: ScreenProps<'ChargeVisualCard', CardStackRoutes>) {
  const { balance } = useBalance()
  const { field, submit } = useForm({
    initial: { amount: '' },
    fields: { amount: { rules: [payable(balance)] } },
    onSubmit: ({ amount }) =>
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'ChargeCard',
          IsPromoCode: false,
          IsHaveReceipt: false,
          ChargeCardData: { ...route.params, cardHoldersName: holderNow().fullName ?? '', amount },
        },
      }),
  })
  const skip = () => {
    navigation.popToTop()
    navigation.navigate('MainPage')
  }
  return (
    <PayingFormScreen
      title={t('cards.myCard')}
      heading={t('cards.Virtual.ChargeTitle')}
      text={t('cards.Virtual.ChargeLine')}
      footer={
        <>
          <VQButton type="solid" title={t('cards.Virtual.Charge')} onPress={submit} />
          <VQButton type="clear" title={t('AppleWallet.Skip')} onPress={skip} />
        </>
      }
    >
      <AmountField title={t('cards.Virtual.ChargingAmount')} {...field('amount')} />
      <AppText color={ink.soft}>{t('cards.Virtual.ChargingFees')}</AppText>
    </PayingFormScreen>
  )
}
