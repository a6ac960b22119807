import { useCallback } from 'react'
import type { PromotionEntry } from '../../services/promotions'
import type { Answered } from '../../shared/useAnswer'
import { fetchMainPromotions } from '../../store/contentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'

/** All offers. The home page has fetched them; from here they are only asked for again. */
export function usePromotions(): Answered<PromotionEntry[]> {
  const dispatch = useAppDispatch()
  const reload = useCallback(
    async () => void (await dispatch(fetchMainPromotions({ categoryId: '', pageSize: 1000 }))),
    [dispatch],
  )
  const slice = useAppSelector(({ mainPromotions }) => mainPromotions)
  const { mainPromotions, loading, trouble, waiting } = slice
  const isKnown = !!waiting && !loading && trouble === undefined
  return { data: isKnown ? mainPromotions : undefined, isLoading: loading, trouble, reload }
}
