import { useMemo } from 'react'
import type { DraftSlice } from '../store/slices'
import { store, useAppSelector } from '../store/store'

type Slices = Record<string, { begun: number } & Record<string, unknown>>
const read = <Values>({ reducerPath, field }: DraftSlice<Values>, state: unknown) => {
  const slice = (state as Slices)[reducerPath]!
  return { values: slice[field] as Values, begun: slice.begun }
}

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

/**
 * The draft of a flow: `const { values, change } = useDraft(fillIRSettings)`. It stays in memory through
 * every way forth and back, and is gone at a sign-out.
 */
export function useDraft<Values extends object>(slice: DraftSlice<Values>): Draft<Values> {
  const values = useAppSelector((state) => read(slice, state).values)
  const begun = useAppSelector((state) => read(slice, state).begun)
  return useMemo(() => {
    const now = () => read(slice, store.getState()).values
    return {
      values,
      now,
      change: (changes) => {
        if (read(slice, store.getState()).begun !== begun) return
        const next = typeof changes === 'function' ? changes(now()) : changes
        store.dispatch(slice.write({ ...now(), ...next }))
      },
    }
  }, [slice, values, begun])
}

/** Begins a draft anew, empty unless it is told what is known already. */
export const beginDraft = <Values extends object>(
  slice: DraftSlice<Values>,
  values: Values = slice.empty,
) => void store.dispatch(slice.begin(values))
