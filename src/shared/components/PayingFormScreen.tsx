import { useEffect } from 'react'
import { fetchUserBalance } from '../../store/cardSlices'
import { useAppDispatch } from '../../store/store'
import { BalanceLine } from './BalanceLine'
import { FormScreen, type FormScreenProps } from './FormScreen'

/** A form that spends money. The balance stands above it, and a pull on the page reads it again. */
export function PayingFormScreen({ onRefresh, ...page }: FormScreenProps) {
  const dispatch = useAppDispatch()
  useEffect(() => void dispatch(fetchUserBalance()), [dispatch])
  return (
    <FormScreen
      {...page}
      under={<BalanceLine />}
      onRefresh={() => {
        void dispatch(fetchUserBalance())
        onRefresh?.()
      }}
    />
  )
}
