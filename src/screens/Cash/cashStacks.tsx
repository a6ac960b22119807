import type { ScreenProps } from '../../navigation/routes'
import { stackOf } from '../../navigation/stackOf'
import { CashCode } from './CashCode'
import { CashForm } from './CashForm'
import { PaymentOutSummary } from './PaymentOutSummary'
import type { CashInRoutes, CashOutRoutes } from './routes'

export const CashInStackScreen = stackOf<CashInRoutes>({
  CashInForm: ({ navigation }: ScreenProps<'CashInForm', CashInRoutes>) => (
    <CashForm mode="in" navigation={navigation} />
  ),
  PaymentSummary: PaymentOutSummary,
  CashInOtp: ({ navigation, route }: ScreenProps<'CashInOtp', CashInRoutes>) => (
    <CashCode key={route.params.endsAt} mode="in" {...route.params} navigation={navigation} />
  ),
})

export const CashOutStackScreen = stackOf<CashOutRoutes>({
  CashOutForm: ({ navigation }: ScreenProps<'CashOutForm', CashOutRoutes>) => (
    <CashForm mode="out" navigation={navigation} />
  ),
  PaymentOutSummary,
  CashOutOtp: ({ navigation, route }: ScreenProps<'CashOutOtp', CashOutRoutes>) => (
    <CashCode key={route.params.endsAt} mode="out" {...route.params} navigation={navigation} />
  ),
})
