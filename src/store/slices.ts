import {
  createAction,
  createAsyncThunk,
  type Reducer,
  type SerializedError,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { done, type Answer, type Done, type NoData } from '../services/core/answer'
import { onChange, topicsOf, type Topic } from '../services/core/changes'
import { serverLanguageChanged } from '../services/core/serverLanguageChanged'
import { or, rows, text, type Read } from '../services/core/read'
import { getConditionResult, getFetchDate } from '../utils/dates'

/** Sent at logout: whatever belongs to one holder is forgotten, the reference lists stay. */
export const forgetHolder = createAction('session/forgetHolder')
/** Sent when the server answers in another language: the lists for everybody have their texts in one. */
export const forgetTexts = createAction('language/forgetTexts')

/** How the fields of a slice are read when the client starts. */
export type Reads = Record<string, Read<unknown>>

/** A part of the store. */
export type Part = { reducerPath: string; reducer: Reducer; reads?: Reads }

const early: Part[] = []
let mount: (part: Part) => void = (part) => early.push(part)

/** For a list that `fetchSlice` doesn't make. */
export const mountList = (part: Part) => mount(part)

/** The store takes each list when the module that makes it loads, with the first flow that reads it. */
export function mountLists(take: (part: Part) => void) {
  mount = take
  early.splice(0).forEach(take)
}

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>

/** What asks the server once it is dispatched. */
export type StoreCall<Data> = (dispatch: Dispatch, getState: () => unknown) => Promise<Answer<Data>>

/** A question as a text, so that it can be compared. */
export const questionKey = (question: unknown) => JSON.stringify(question) ?? ''

/**
 * An action that asks the server. Dispatching it gives the answer, so that a step can wait for it:
 * `await ask(dispatch(fetchBillers()))`. What `inUse` finds in the store spares the question.
 */
export function fetchAction<Data, Arg = void>(
  type: string,
  call: (arg: Arg) => Promise<Answer<Data>>,
  inUse: (state: unknown, arg: Arg) => Data | undefined = () => undefined,
) {
  const request = createAsyncThunk<Done<Data>, Arg, { rejectValue: NoData }>(
    type,
    async (arg, { rejectWithValue }) => {
      const answer = await call(arg)
      return answer.outcome === 'done' ? answer : rejectWithValue(answer)
    },
    { serializeError: (error) => error as SerializedError },
  )
  const { pending, fulfilled, rejected } = request
  const begin = request as unknown as (
    arg: Arg,
  ) => (
    dispatch: Dispatch,
    getState: () => unknown,
    extra: unknown,
  ) => Promise<ReturnType<typeof fulfilled | typeof rejected>>

  const refetch =
    (arg: Arg): StoreCall<Data> =>
    async (dispatch) => {
      const action = await dispatch(begin(arg))
      if (action.payload) return action.payload
      // A fault of the client's own is no lost connection.
      throw (action as ReturnType<typeof rejected>).error
    }
  const fetch =
    (arg: Arg): StoreCall<Data> =>
    async (dispatch, getState) => {
      const known = inUse(getState(), arg)
      return known === undefined ? refetch(arg)(dispatch, getState) : done(known)
    }
  return Object.assign(fetch, { refetch, pending, fulfilled, rejected })
}

/** Why a fetch failed: the server's reason, or an empty text when no answer came. */
export const troubleOf = (answer?: NoData) => (answer?.outcome === 'refused' ? answer.message : '')

export type FetchRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  /** Why there is no newer data, after a fetch that failed. */
  trouble?: string
  /** What the data answers. Without it no answer has come yet. */
  asked?: string
  lastFetchDate?: string
  /** A change has touched the data: it is dropped when it can't be read again. */
  isOutdated?: boolean
  /** The dispatches whose reply still counts, oldest first. */
  waiting?: string[]
}

type FetchOptions<Field extends string, Data, Arg> = {
  field: Field
  /** Reads the data that an earlier start has stored. What it makes of nothing is there at first. */
  data: Read<Data>
  initial?: Data
  call: (arg: Arg) => Promise<Answer<Data>>
  /** Keeps the time of the last fetch. */
  dated?: boolean
  /** Skips the fetch while this list is filled and at most 24 hours old. */
  freshFor24Hours?: (data: Data) => unknown[]
  /** Answers pages that open so soon after the last answer, in milliseconds, unless a change came between. */
  freshFor?: number
  /** Empties the data while a new fetch runs, and when it fails. */
  clears?: boolean
  /** Belongs to the signed-in holder and is forgotten at logout. */
  ofHolder?: boolean
}

/**
 * One fetched list: the action that asks the server, carrying the reducer that its answer goes to.
 * Without an answer the old data stays, and `trouble` tells why. It is asked again when a change has
 * touched what its service shows.
 */
export function fetchSlice<Key extends string, Field extends string, Data, Arg = void>(
  key: Key,
  type: string,
  options: FetchOptions<Field, Data, Arg>,
) {
  type Slice = FetchRecord<Field, Data>
  const { field, data: read, call, freshFor24Hours, freshFor = 0, clears, ofHolder } = options
  const initial = options.initial ?? read(undefined)
  const dated = options.dated || freshFor24Hours

  const withData = (data: Data) => ({ [field]: data }) as { [F in Field]: Data }
  const fetchDate = () => (dated ? { lastFetchDate: getFetchDate() } : {})
  const empty = { ...withData(initial), asked: undefined }
  const initialSlice = (): Slice => ({ ...empty, loading: false, ...fetchDate() })

  // Pages that open together, or read again after the same change, are answered by one call. A list of
  // the day may be shared for as long as it is on its way.
  const running = new Map<string, Promise<Answer<Data>>>()
  serverLanguageChanged.add(() => running.clear())
  let topics: readonly Topic[] = []
  let answeredAt = -Infinity
  const callOnce = (arg: Arg) => {
    const key = questionKey(arg)
    const shared = running.get(key)
    if (shared) return shared
    const answer = call(arg)
    topics = topicsOf(answer)
    running.set(key, answer)
    const forget = () => running.get(key) === answer && running.delete(key)
    answer.then(forget, forget)
    const keepTime = (isDone: boolean) => (answeredAt = isDone ? Date.now() : -Infinity)
    answer.then(
      ({ outcome }) => keepTime(outcome === 'done'),
      () => keepTime(false),
    )
    if (!freshFor24Hours) setTimeout(forget)
    return answer
  }

  const request = fetchAction(type, callOnce, (state, arg) => {
    const slice = (state as Record<Key, Slice>)[key]
    const data = slice[field] as Data
    const isAnswered = slice.asked === questionKey(arg) && !slice.isOutdated
    if (isAnswered && Date.now() - answeredAt < freshFor) return data
    const isDue =
      !freshFor24Hours ||
      getConditionResult({
        mainObject: slice,
        array: freshFor24Hours(data),
        date: slice.lastFetchDate,
      })
    return isDue ? undefined : data
  })

  const outdate = createAction(`${type}/outdate`)
  let askAgain: (() => Promise<unknown> | undefined) | undefined
  onChange((touched) =>
    topics.some((topic) => touched.includes(topic)) ? askAgain?.() : undefined,
  )
  const fetch = Object.assign(
    (arg: Arg) => (dispatch: Dispatch, getState: () => unknown) => {
      askAgain = () => {
        // Nobody has asked since the last holder signed out.
        if (!(getState() as Record<Key, Slice>)[key].waiting) return
        dispatch(outdate())
        return dispatch(request(arg))
      }
      return dispatch(request(arg))
    },
    {
      refetch: request.refetch,
      pending: request.pending,
      fulfilled: request.fulfilled,
      rejected: request.rejected,
    },
  )

  function reducer(slice: Slice = initialSlice(), action: UnknownAction): Slice {
    if (forgetHolder.match(action)) return ofHolder ? initialSlice() : slice
    if (forgetTexts.match(action)) return ofHolder ? slice : initialSlice()
    if (outdate.match(action)) return { ...slice, isOutdated: true }

    if (fetch.pending.match(action)) {
      // An argument asks for something else than before: earlier replies no longer count.
      const earlier = action.meta.arg === undefined ? (slice.waiting ?? []) : []
      const waiting = [...earlier, action.meta.requestId]
      return { ...slice, ...(clears && empty), loading: true, waiting }
    }
    if (fetch.fulfilled.match(action)) {
      const place = slice.waiting?.indexOf(action.meta.requestId) ?? -1
      if (place < 0) return slice
      const waiting = slice.waiting!.slice(place + 1)
      const { trouble: _, isOutdated: __, ...known } = slice as FetchRecord<string, Data>
      const data = { ...withData(action.payload.data), asked: questionKey(action.meta.arg) }
      return { ...known, ...data, ...fetchDate(), loading: waiting.length > 0, waiting } as Slice
    }
    if (fetch.rejected.match(action) && slice.waiting?.includes(action.meta.requestId)) {
      const waiting = slice.waiting.filter((id) => id !== action.meta.requestId)
      const trouble = troubleOf(action.payload)
      const data = (clears || slice.isOutdated) && empty
      return { ...slice, ...data, trouble, loading: waiting.length > 0, waiting }
    }
    return slice
  }
  /** What the store has of it, also for those who don't ask. */
  const known = (state: unknown, arg: Arg) => {
    const slice = (state as Record<Key, Slice>)[key]
    return slice.asked === questionKey(arg) ? (slice[field] as Data) : undefined
  }
  /** A change has touched it, and it could not be read again since. */
  const isOutdated = (state: unknown) => !!(state as Record<Key, Slice>)[key].isOutdated
  const reads: Reads = { [field]: read, asked: or(text, undefined) }
  const part = { reducerPath: key, reducer, reads }
  mount(part as unknown as Part)
  return Object.assign(fetch, part, { known, isOutdated, topics: () => topics })
}

/** A list that seldom changes: it is fetched once a day. */
export const dailyList = <Key extends string, Field extends string, Row>(
  key: Key,
  type: string,
  field: Field,
  row: Read<Row>,
  call: () => Promise<Answer<Row[]>>,
) => fetchSlice(key, type, { field, data: rows(row), call, freshFor24Hours: (list) => list })

type FillRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  /** Counts the records that were begun: what comes late for an earlier one is dropped. */
  begun: number
}

/**
 * One record that screens fill step by step, in memory only. `useDraft` reads and changes it. The fill
 * action replaces it whole. `afterLogout` is what a logout leaves of it, and what it begins with anew; a record without one does
 * not belong to the holder.
 */
export function fillSlice<Key extends string, Field extends string, Data extends object>(
  key: Key,
  type: string,
  field: Field,
  initial: Data,
  afterLogout?: Data,
) {
  type Slice = FillRecord<Field, Data>
  const withData = (data: Data, begun: number): Slice =>
    ({ [field]: data, loading: false, begun }) as unknown as Slice
  const fill = createAction<Data>(type)
  const begin = createAction<Data>(`${type}/begin`)

  function reducer(slice: Slice = withData(initial, 0), action: UnknownAction): Slice {
    const next = slice.begun + 1
    if (forgetHolder.match(action)) return afterLogout ? withData(afterLogout, next) : slice
    if (begin.match(action)) return withData(action.payload, next)
    if (fill.match(action)) return withData(action.payload, slice.begun)
    return slice
  }
  const empty = afterLogout ?? initial
  return Object.assign(fill, { reducerPath: key, field, reducer, empty, begin })
}

/** A record that the pages of a flow fill together. */
export type DraftSlice<Data> = BegunSlice<Data> & ((data: Data) => UnknownAction)

/** What begins it anew needs no more of it. */
export type BegunSlice<Data> = {
  reducerPath: string
  field: string
  empty: Data
  begin(data: Data): UnknownAction
}
