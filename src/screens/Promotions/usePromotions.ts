import { useAnswer } from '../../shared/useAnswer'
import { fetchMainPromotions } from '../../store/contentSlices'

/** All offers of all categories. */
export const usePromotions = () =>
  useAnswer(fetchMainPromotions, { categoryId: '', pageSize: 1000 })
