import { useEffect } from 'react'
import { app } from '../../../platform/app'
import { useBalance } from '../../useBalance'
import { BalanceLine } from '../content/BalanceLine'
import { FormScreen, type FormScreenProps } from './FormScreen'

type Props = FormScreenProps & {
  /** Shows the balance also to a holder who hides it elsewhere. */
  hasOpenBalance?: boolean
}

/**
 * A form that spends money. The balance stands above it. A pull on the page reads it again, and so does
 * a holder's return: money may have come that the form would not let them spend.
 */
export function PayingFormScreen({ onRefresh, hasOpenBalance, ...page }: Props) {
  const { reload } = useBalance()
  useEffect(
    () =>
      app.onStateChange((state) => {
        if (state === 'active') void reload()
      }),
    [reload],
  )
  return (
    <FormScreen
      {...page}
      under={<BalanceLine isOpen={hasOpenBalance} />}
      onRefresh={() => {
        void reload()
        onRefresh?.()
      }}
    />
  )
}
