import type { Answer } from '../../../services/core/answer'
import type { Fetched } from '../../../store/slices'
import { useAppDispatch } from '../../../store/store'
import { useStep } from '../../useStep'

/** The rows of a list that the store keeps, for a `PickField`. Should they be missing, it asks again. */
export function useRowsOf() {
  const dispatch = useAppDispatch()
  const { run } = useStep()
  return <Row>(fetch: Fetched<Row[]>) =>
    (open: (rows: readonly Row[]) => void) =>
      void run(async ({ ask }) => {
        const rows = await ask<Row[]>(dispatch(fetch()) as Promise<Answer<Row[]>>)
        return () => open(rows)
      })
}
