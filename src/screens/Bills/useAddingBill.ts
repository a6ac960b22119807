import type { Navigation } from '../../navigation/routes'
import { fillFavorite } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'
import type { BillStackRoutes } from './routes'

/** Sends the holder to find a bill that is kept, and not paid. */
export function useAddingBill(navigation: Navigation<BillStackRoutes>) {
  const dispatch = useAppDispatch()
  return (by: 'BillersCategories' | 'BillersSearch' = 'BillersCategories') => {
    dispatch(fillFavorite({ addBill: true }))
    navigation.navigate(by)
  }
}
