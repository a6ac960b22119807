import { useEffect } from 'react'
import { fetchUserBalance } from '../../../store/cardSlices'
import { useAppDispatch } from '../../../store/store'
import { BalanceLine } from '../content/BalanceLine'
import { FormScreen, type FormScreenProps } from './FormScreen'

type Props = FormScreenProps & {
  /** Shows the balance also to a holder who hides it elsewhere. */
  hasOpenBalance?: boolean
}

/** A form that spends money. The balance stands above it, and a pull on the page reads it again. */
export function PayingFormScreen({ onRefresh, hasOpenBalance, ...page }: Props) {
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(fetchUserBalance()), [dispatch])
  return (
    <FormScreen
      {...page}
      under={<BalanceLine isOpen={hasOpenBalance} />}
      onRefresh={() => {
        void dispatch(fetchUserBalance())
        onRefresh?.()
      }}
    />
  )
}
