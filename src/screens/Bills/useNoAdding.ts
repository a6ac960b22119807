import { useEffect } from 'react'
import { fillFavorite } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'

type Screen = { addListener(event: 'focus', hear: () => void): () => void }

/**
 * Ends the adding of a favourite when the holder comes back to a page where bills are paid: `addBill` is
 * set on the way into the catalogue, and holds for that way alone.
 */
export function useNoAdding(navigation: Screen) {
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
