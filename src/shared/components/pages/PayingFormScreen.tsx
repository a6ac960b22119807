import { useBalance } from '../../useBalance'
import { BalanceLine } from '../content/BalanceLine'
import { FormScreen, type FormScreenProps } from './FormScreen'

type Props = FormScreenProps & {
  /** Shows the balance also to a holder who hides it elsewhere. */
  hasOpenBalance?: boolean
}

/** A form that spends money. The balance stands above it, and a pull on the page reads it again. */
export function PayingFormScreen({ onRefresh, hasOpenBalance, ...page }: Props) {
  const { reload } = useBalance()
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
