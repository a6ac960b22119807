import type { ScreenProps } from '../../navigation/routes'
import { FormScreen } from '../../shared/components/FormScreen'
import { Details, Totals } from './Summary'

/** The receipt of a bill that was paid. */
export function PaymentSummary({ navigation, route }: ScreenProps<'PaymentSummary'>) {
  const { payment } = route.params
  return (
    <FormScreen onClose={() => navigation.navigate('HomeScreen')}>
      <Details rows={payment.headerRows} />
      <Totals {...payment.footer} />
    </FormScreen>
  )
}
