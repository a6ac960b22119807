import { useEffect } from 'react'
import { fetchParticipants } from '../../store/paymentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'

/** The participants through which merchants and charities are paid. The first one is the usual one. */
export function useCorporateParticipants() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const TransactionType = '206=>MerchantPayment'
    void dispatch(fetchParticipants({ ReceiverWalletType: 'C', isBank: '0', TransactionType }))
  }, [dispatch])
  return useAppSelector((state) => state.participants.corporateParticipants)
}
