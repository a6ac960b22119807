import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { CarriedPayment } from '../../payments/carryOut'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BalanceLine } from '../../shared/components/BalanceLine'
import { Panel } from '../../shared/components/Panel'
import { VQButton } from '../../shared/components/VQButton'
import { space } from '../../shared/theme'

type Props = { carried: CarriedPayment; onTryAgain: () => void }

/** The way on from a payment that may or may not have been made. */
export function Unanswered({ carried, onTryAgain }: Props) {
  const [hasLooked, setLooked] = useState(false)
  // The middleware does a payment once that it knows by its id.
  const isSafe = !!carried.rules()!.isKnownById?.(carried.payment)
  const look = () => {
    setLooked(true)
    navigate('TransactionsHome')
  }
  const settle = async (isPaid: boolean) => {
    await carried.settle(isPaid)
    if (isPaid) navigate('HomeScreen')
  }
  const toHistory = (
    <VQButton
      type={isSafe || hasLooked ? 'outline' : 'solid'}
      title={t('PaymentFlow.SeeHistory')}
      onPress={look}
    />
  )
  return (
    <Panel style={styles.panel}>
      <AppText bold fontSize={18} lineHeight={26} color={AppColors.lightBlue} role="heading">
        {t('PaymentFlow.Unknown')}
      </AppText>
      <AppText fontSize={15} lineHeight={24} color={AppColors.lightBlue} role="alert">
        {t('PaymentFlow.UnknownText')}
      </AppText>
      <BalanceLine />
      <AppText fontSize={15} lineHeight={24} color={AppColors.lightBlue} mb={space.s}>
        {t(isSafe ? 'PaymentFlow.SafeAgain' : 'PaymentFlow.LookFirst')}
      </AppText>
      {isSafe && <VQButton type="solid" title={t('PaymentFlow.TryAgain')} onPress={onTryAgain} />}
      {toHistory}
      {hasLooked && (
        <VQButton type="solid" title={t('PaymentFlow.WasPaid')} onPress={() => settle(true)} />
      )}
      {hasLooked && !isSafe && (
        <VQButton
          type="outline"
          title={t('PaymentFlow.WasNotPaid')}
          onPress={() => settle(false)}
        />
      )}
    </Panel>
  )
}

const styles = StyleSheet.create({
  panel: { gap: space.m, backgroundColor: '#FFF8E6', borderColor: '#F3DFA8' },
})
