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
 * A payment form with the balance above it. The balance is read again by pull to refresh and whenever the
 * holder returns, since the form limits the amount to it.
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
