import { useMemo } from 'react'
import type { BegunSlice, DraftSlice } from '../store/slices'
import { store, useAppSelector } from '../store/store'

type Kept = { begun: object } & Record<string, unknown>
const keptIn = ({ reducerPath }: BegunSlice<object>, state: unknown) =>
  (state as Record<string, Kept>)[reducerPath]!

/** Values that several pages fill together. */
export type Draft<Values> = {
  values: Values
  /** The values that it was started with. */
  begun: Values
  /** The current values, for code that continues after a request. */
  now: () => Values
  /**
   * Merges changes into the values at once. After a request pass a function, so that the result doesn't
   * overwrite newer input: `change(({ city }) => (city ? {} : { city: found }))`. Does nothing once the
   * draft was restarted or the holder has left the flow.
   */
  change: (changes: Partial<Values> | ((now: Values) => Partial<Values>)) => void
}

/** The current draft, for code outside of components. */
export function draftOf<Values extends object>(
  slice: DraftSlice<Values>,
  kept = keptIn(slice, store.getState()),
): Draft<Values> {
  const latest = () => keptIn(slice, store.getState())
  const now = () => latest()[slice.field] as Values
  return {
    values: kept[slice.field] as Values,
    begun: kept.begun as Values,
    now,
    change(changes) {
      if (latest().begun !== kept.begun) return
      const next = typeof changes === 'function' ? changes(now()) : changes
      store.dispatch(slice({ ...now(), ...next }))
    },
  }
}

/**
 * The draft of a flow: `const { values, change } = useDraft(fillIRSettings)`. It stays in memory
 * while the holder moves between pages, and is cleared at a sign-out.
 */
export function useDraft<Values extends object>(slice: DraftSlice<Values>) {
  const kept = useAppSelector((state) => keptIn(slice, state))
  return useMemo(() => draftOf(slice, kept), [slice, kept])
}

/** Restarts a draft, with the given values or empty. */
export const beginDraft = <Values extends object>(
  slice: BegunSlice<Values>,
  values: Values = slice.empty,
) => void store.dispatch(slice.begin(values))
