import { useMemo } from 'react'
import type { BegunSlice, DraftSlice } from '../store/slices'
import { store, useAppSelector } from '../store/store'

type Kept = { begun: number } & Record<string, unknown>
const keptIn = ({ reducerPath }: BegunSlice<object>, state: unknown) =>
  (state as Record<string, Kept>)[reducerPath]!

/** What several pages fill together. */
export type Draft<Values> = {
  values: Values
  /** The values at this moment, for what goes on after a question to the server. */
  now: () => Values
  /**
   * Lays changes over the values, at once. A late answer takes a function, so that it never covers what
   * was typed meanwhile: `change(({ city }) => (city ? {} : { city: found }))`. Once the draft was begun
   * anew or the holder has left, it changes nothing.
   */
  change: (changes: Partial<Values> | ((now: Values) => Partial<Values>)) => void
}

/** The draft as it stands, for whatever is no page. */
export function draftOf<Values extends object>(
  slice: DraftSlice<Values>,
  kept = keptIn(slice, store.getState()),
): Draft<Values> {
  const latest = () => keptIn(slice, store.getState())
  const now = () => latest()[slice.field] as Values
  return {
    values: kept[slice.field] as Values,
    now,
    change(changes) {
      if (latest().begun !== kept.begun) return
      const next = typeof changes === 'function' ? changes(now()) : changes
      store.dispatch(slice({ ...now(), ...next }))
    },
  }
}

/**
 * The draft of a flow: `const { values, change } = useDraft(fillIRSettings)`. It stays in memory through
 * every way forth and back, and is gone at a sign-out.
 */
export function useDraft<Values extends object>(slice: DraftSlice<Values>) {
  const kept = useAppSelector((state) => keptIn(slice, state))
  return useMemo(() => draftOf(slice, kept), [slice, kept])
}

/** Begins a draft anew, empty unless it is told what is known already. */
export const beginDraft = <Values extends object>(
  slice: BegunSlice<Values>,
  values: Values = slice.empty,
) => void store.dispatch(slice.begin(values))
