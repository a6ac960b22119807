import SmartphoneNfc from 'lucide/dist/esm/icons/smartphone-nfc.mjs'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { ScreenProps } from '../../navigation/routes'
import { nfc } from '../../platform/nfc'
import { Circle, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink } from '../../shared/theme'
import { useCard } from '../../store/cardId'
import { waitForTill, WAIT_SECONDS, type Outcome } from './tillPayment'

const results = {
  paid: () => ({
    type: 'success' as const,
    title: t('TapToPay.PaymentComplete'),
    description: t('TapToPay.YourTaptoPayPaymentCompletedSuccessfully'),
  }),
  timeout: () => ({
    type: 'timeout' as const,
    title: t('TapToPay.PaymentTimeOut'),
    description: t(
      'TapToPay.Yourpaymenttimeout,Pleasetryagainandcompletethepaymentwithin60seconds',
    ),
  }),
}

/** Waits for a payment terminal. The card can be charged only while this screen is open. */
export default function TapToPayMaskGroup({ navigation, route }: ScreenProps<'TapToPayMaskGroup'>) {
  const [secondsLeft, setSecondsLeft] = useState(WAIT_SECONDS)
  const number = useCard(route.params)?.CardNumber
  const disarm = useRef(async () => {})
  const open = useEffectEvent((outcome: Outcome) => {
    const result = results[outcome]()
    // Replace this screen, so that Back doesn't return to it after the wait has ended.
    if (navigation.isFocused()) navigation.replace('TapToPay', result)
    else navigate('TapToPay', result)
  })

  useEffect(() => {
    if (!number) return
    disarm.current = waitForTill({
      pay: (onPaid) => nfc.pay(number, onPaid),
      onSecond: setSecondsLeft,
      onEnd: (outcome) => open(outcome),
    })
    return () => void disarm.current()
  }, [number])

  const cancel = async () => {
    await disarm.current()
    navigation.navigate('HomeScreen')
  }
  return (
    <BaseScreen>
      <TobNavBar title={t('TapToPay.TapToPay')} type="arrow" />
      <Notice
        fills
        art={<Ring share={1 - secondsLeft / WAIT_SECONDS} />}
        text={t('TapToPay.Placethebackofthedeviceagainstthecard/NFCreader')}
      >
        <View role="timer" style={styles.time}>
          <AppText size="display">{String(secondsLeft)}</AppText>
          <AppText color={ink.soft}>{t('TapToPay.Secondsremaining')}</AppText>
        </View>
        <VQButton type="outline" title={t('TapToPay.Cancel')} onPress={() => void cancel()} />
      </Notice>
    </BaseScreen>
  )
}

const SIZE = 260
const RADIUS = 122
const AROUND = 2 * Math.PI * RADIUS

const Ring = ({ share }: { share: number }) => (
  <View style={styles.ring}>
    <View style={styles.turned}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={ink.tint}
          strokeWidth={15}
        />
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={AppColors.appBlue}
          strokeWidth={15}
          strokeDasharray={`${AROUND * share} ${AROUND}`}
        />
      </Svg>
    </View>
    <Icon of={SmartphoneNfc} size={96} color={AppColors.outlineBlue} />
  </View>
)

const styles = StyleSheet.create({
  time: { alignItems: 'center' },
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  turned: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
})
