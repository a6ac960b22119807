import { useCallback, useEffect } from 'react'
import { fetchParticipants } from '../../store/paymentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'

const lists = {
  wallets: { isBank: '0', list: 'mobileParticipants' },
  banks: { isBank: '1', list: 'bankParticipants' },
} as const

/** The participants that a person's wallet or bank account may be kept by. */
export function useParticipants(kind: keyof typeof lists) {
  const dispatch = useAppDispatch()
  const { isBank, list } = lists[kind]
  const reload = useCallback(
    () =>
      dispatch(
        fetchParticipants({
          ReceiverWalletType: 'M',
          TransactionType: '205=>TransferMoneyIndividual',
          isBank,
        }),
      ),
    [dispatch, isBank],
  )
  useEffect(() => void reload(), [reload])
  return { participants: useAppSelector((state) => state.participants[list]), reload }
}
