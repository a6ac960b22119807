import { fetchMainPromotions } from '../store/contentSlices'
import { useAnswer } from './useAnswer'

const everything = { categoryId: '', pageSize: 1000 }

/** All offers of all categories. */
export const usePromotions = () => useAnswer(fetchMainPromotions, everything)
