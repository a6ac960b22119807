import { useCallback, useEffect } from 'react'
import type { Fetched, FetchRecord } from '../store/slices'
import { useAppDispatch, useAppSelector } from '../store/store'
import type { Answered } from './useAnswer'

/**
 * A list that several pages share, as `AnswerList` draws it: `const billers = useFetched(fetchBillers)`.
 * It is fetched when the page opens, unless the store's is fresh. A page that asks for something of its
 * own, such as the currencies of one country, takes `useAnswer`.
 */
export function useFetched<Data>(fetch: Fetched<Data>): Answered<Data> {
  const dispatch = useAppDispatch()
  const reload = useCallback(async () => void (await dispatch(fetch())), [dispatch, fetch])
  useEffect(() => void reload(), [reload])

  const slice = useAppSelector(
    (state) => (state as unknown as Record<string, FetchRecord<string, Data>>)[fetch.reducerPath]!,
  )
  const { waiting, loading, trouble } = slice
  const data = slice[fetch.field] as Data
  const isEmpty = data == null || (Array.isArray(data) && !data.length)
  const isUnknown = isEmpty && (!waiting || loading || trouble !== undefined)
  return {
    data: isUnknown ? undefined : data,
    isLoading: loading || (isEmpty && !waiting),
    trouble,
    reload,
  }
}
