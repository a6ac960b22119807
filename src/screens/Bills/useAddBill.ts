import type { Navigation } from '../../navigation/routes'
import { fillFavorite } from '../../store/flowForms'
import { useAppDispatch } from '../../store/store'
import type { BillStackRoutes } from './routes'

/** Opens the catalogue to save a bill as a favourite instead of paying it. */
export function useAddBill(navigation: Navigation<BillStackRoutes>) {
  const dispatch = useAppDispatch()
  return (by: 'BillersCategories' | 'BillersSearch' = 'BillersCategories') => {
    dispatch(fillFavorite({ addBill: true }))
    navigation.navigate(by)
  }
}
