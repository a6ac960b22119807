import { createAction, createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit'
import { getConditionResult, getFetchDate } from '../utils/dates'

/** Sent at logout: whatever belongs to one holder is forgotten, the reference lists stay. */
export const forgetHolder = createAction('session/forgetHolder')

type FetchRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  lastFetchDate?: string
  /** The dispatches whose reply still counts, oldest first. */
  waiting?: string[]
}

type FetchOptions<Field extends string, Data, Payload, Arg> = {
  field: Field
  initial: Data
  call: (arg: Arg) => Promise<Payload>
  /** What the data field receives; the payload itself when left out. */
  map?: (payload: Payload) => Data
  /** Keeps the time of the last fetch. */
  dated?: boolean
  /** Skips the fetch while this list is filled and at most 24 hours old. */
  freshFor24Hours?: (data: Data) => unknown[]
  /** Empties the data while a new fetch runs, and when it fails. */
  clears?: boolean
  /** Belongs to the signed-in holder and is forgotten at logout. */
  ofHolder?: boolean
}

/** One fetched list: the action that calls the server, carrying the reducer its reply goes to. */
export function fetchSlice<
  Key extends string,
  Field extends string,
  Data,
  Payload = Data,
  Arg = void,
>(key: Key, type: string, options: FetchOptions<Field, Data, Payload, Arg>) {
  type Slice = FetchRecord<Field, Data>
  const { initial, call, freshFor24Hours, clears, ofHolder } = options
  const map = options.map ?? ((payload: Payload) => payload as unknown as Data)
  const dated = options.dated || freshFor24Hours

  const withData = (data: Data) => ({ [options.field]: data }) as { [F in Field]: Data }
  const fetchDate = () => (dated ? { lastFetchDate: getFetchDate() } : {})
  const initialSlice = (): Slice => ({ ...withData(initial), loading: false, ...fetchDate() })

  // Screens that open together ask for the same reference list: one call answers them all.
  let running: Promise<Payload> | undefined
  const callOnce = (arg: Arg) =>
    (running ??= call(arg).finally(() => {
      running = undefined
    }))
  const request = (arg: Arg) => (freshFor24Hours ? callOnce(arg) : call(arg))

  const fetch = createAsyncThunk<Payload, Arg>(type, request, {
    condition: (_, { getState }) => {
      if (!freshFor24Hours) return true
      const slice = (getState() as Record<Key, Slice>)[key]
      return getConditionResult({
        mainObject: slice,
        array: freshFor24Hours(slice[options.field]),
        date: slice.lastFetchDate,
      })
    },
  })

  function reducer(slice: Slice = initialSlice(), action: UnknownAction): Slice {
    if (forgetHolder.match(action)) return ofHolder ? initialSlice() : slice

    if (fetch.pending.match(action)) {
      // An argument asks for something else than before: earlier replies no longer count.
      const earlier = action.meta.arg === undefined ? (slice.waiting ?? []) : []
      const waiting = [...earlier, action.meta.requestId]
      return { ...slice, ...(clears && withData(initial)), loading: true, waiting }
    }
    if (fetch.fulfilled.match(action)) {
      const place = slice.waiting?.indexOf(action.meta.requestId) ?? -1
      if (place < 0) return slice
      const waiting = slice.waiting!.slice(place + 1)
      const data = withData(map(action.payload))
      return { ...slice, ...data, ...fetchDate(), loading: waiting.length > 0, waiting }
    }
    if (fetch.rejected.match(action) && slice.waiting?.includes(action.meta.requestId)) {
      const waiting = slice.waiting.filter((id) => id !== action.meta.requestId)
      return { ...slice, ...(clears && withData(initial)), loading: waiting.length > 0, waiting }
    }
    return slice
  }
  return Object.assign(fetch, { reducerPath: key, reducer })
}

type FillRecord<Field extends string, Data> = { [F in Field]: Data } & { loading: boolean }

/**
 * One record that screens fill step by step. The fill action replaces it whole, one step after the
 * dispatch: whoever reads it back waits for the dispatch. `afterLogout` is what a logout leaves of
 * it; a record without one does not belong to the holder.
 */
export function fillSlice<Key extends string, Field extends string, Data extends object>(
  key: Key,
  type: string,
  field: Field,
  initial: Data,
  afterLogout?: Data,
) {
  type Slice = FillRecord<Field, Data>
  const withData = (data: Data): Slice =>
    ({ [field]: data, loading: false }) as { [F in Field]: Data } & { loading: boolean }
  const fill = createAsyncThunk(type, async (data: Data) => ({ data }))

  function reducer(slice: Slice = withData(initial), action: UnknownAction): Slice {
    if (forgetHolder.match(action)) return afterLogout ? withData(afterLogout) : slice
    if (fill.pending.match(action)) return { ...slice, loading: true }
    if (fill.fulfilled.match(action)) return withData(action.payload.data)
    return slice
  }
  return Object.assign(fill, { reducerPath: key, reducer })
}
