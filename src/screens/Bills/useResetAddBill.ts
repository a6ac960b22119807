import { useEffect } from 'react'
import { fillFavorite } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'

type Screen = { addListener(event: 'focus', listener: () => void): () => void }

/**
 * Resets `addBill` on pages where bills are paid. `useAddBill` sets it when it opens the catalogue. If it
 * stayed set, bills would be saved instead of paid.
 */
export function useResetAddBill(navigation: Screen) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    const stop = () => void dispatch(fillFavorite({ addBill: false }))
    stop()
    const unsubscribe = navigation.addListener('focus', stop)
    return () => {
      unsubscribe()
      stop()
    }
  }, [navigation, dispatch])
}
