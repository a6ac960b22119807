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

/** Dispatched at a logout: slices reset the data of the holder and keep the reference lists. */
export const forgetHolder = createAction('session/forgetHolder')
/**
 * Dispatched when the server answers in another language: slices reset the lists that are not of
 * the holder, since their texts are in one language.
 */
export const forgetTexts = createAction('language/forgetTexts')

/** The readers that validate the stored fields of a slice when the client starts. */
export type Reads = Record<string, Read<unknown>>

/** A slice that can be added to the store later. */
export type Part = { reducerPath: string; reducer: Reducer; reads?: Reads }

const waitingParts: Part[] = []
let mount: (part: Part) => void = (part) => waitingParts.push(part)

/** Adds a list to the store that was not made by `fetchSlice`. */
export const mountList = (part: Part) => mount(part)

/** Called by the store, to add each list when its module loads with the first flow that uses it. */
export function mountLists(take: (part: Part) => void) {
  mount = take
  waitingParts.splice(0).forEach(take)
}

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>

/** A thunk that asks the server when it is dispatched. */
export type StoreCall<Data> = (dispatch: Dispatch, getState: () => unknown) => Promise<Answer<Data>>

/** The arguments of a request as a text, to compare requests. */
export const questionKey = (question: unknown) => JSON.stringify(question) ?? ''

/**
 * An action that asks the server. Dispatching it returns the answer, so that a step can wait for
 * it: `await ask(dispatch(fetchBillers()))`. No request is sent when `inUse` finds data in the
 * store; `refetch` always sends one.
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
      // Errors in the client itself must not look like a lost connection.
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

/** Why a fetch failed: the server's message, or an empty text when no answer came. */
export const troubleOf = (answer?: NoData) => (answer?.outcome === 'refused' ? answer.message : '')

type FetchRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  /** Why the last fetch failed. The data is older then. */
  trouble?: string
  /** The arguments that the data was fetched with. Undefined until an answer has come. */
  asked?: string
  lastFetchDate?: string
  /** The data is older than a change that affects it. It is dropped if it can't be fetched again. */
  isOutdated?: boolean
  /** The ids of pending requests whose answers still count, oldest first. */
  waiting?: string[]
}

type FetchOptions<Field extends string, Data, Arg> = {
  field: Field
  /**
   * Validates the data that was stored by an earlier start. Its result for undefined is the initial
   * data.
   */
  data: Read<Data>
  initial?: Data
  call: (arg: Arg) => Promise<Answer<Data>>
  /** Stores the time of the last fetch. */
  dated?: boolean
  /** Skips the fetch while the list that this returns is not empty and at most 24 hours old. */
  freshFor24Hours?: (data: Data) => unknown[]
  /**
   * For this many milliseconds after an answer, its data is used without a new request, unless a
   * change affected it.
   */
  freshFor?: number
  /** Clears the data during a new fetch, and after a failed one. */
  clears?: boolean
  /** The data belongs to the signed-in holder and is reset at a logout. */
  ofHolder?: boolean
}

/**
 * Creates a slice with data from the server: the action that fetches it, with the reducer that
 * stores the answer. After a failed fetch the old data stays, and `trouble` has the reason. After a
 * change of a topic that its service reads, the data is outdated: pages that show it fetch it again,
 * and others once they open.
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

  // Pages that open together, or fetch again after the same change, share one request. A daily list
  // shares it until the answer comes, others only within the same tick.
  const running = new Map<string, Promise<Answer<Data>>>()
  serverLanguageChanged.add(() => running.clear())
  let topics: readonly Topic[] = []
  let answeredAt = -Infinity
  /** Whether the server has sent the data within this many milliseconds. */
  const isYoungerThan = (ms: number) => Date.now() - answeredAt < ms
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
    if (isAnswered && isYoungerThan(freshFor)) return data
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
  let markOutdated: (() => void) | undefined
  onChange((touched, isQuiet) => {
    // What was read since the change stays if it can't be read again.
    if (!isQuiet && topics.some((topic) => touched.includes(topic))) markOutdated?.()
    return undefined
  })
  const fetch = Object.assign(
    (arg: Arg): StoreCall<Data> =>
      (dispatch) => {
        markOutdated = () => void dispatch(outdate())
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
    if (outdate.match(action))
      // Answers to pending requests may be older than the change too.
      return { ...slice, isOutdated: true, loading: false, waiting: [] }

    if (fetch.pending.match(action)) {
      // With an argument the request is for other data than before: earlier answers no longer
      // count.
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
  /** The data in the store for these arguments, without a request. */
  const known = (state: unknown, arg: Arg) => {
    const slice = (state as Record<Key, Slice>)[key]
    return slice.asked === questionKey(arg) ? (slice[field] as Data) : undefined
  }
  /** Whether the data is older than a change that affects it. */
  const isOutdated = (state: unknown) => !!(state as Record<Key, Slice>)[key].isOutdated
  /** Whether the last fetch failed: the data is older then. */
  const hasFailed = (state: unknown) => (state as Record<Key, Slice>)[key].trouble !== undefined
  /**
   * Answers with the data in the store, or asks the server if there is none. For a press that needs the data: it
   * may not be loaded yet, or got lost, and neither means that there is none.
   */
  const once =
    (arg: Arg): StoreCall<Data> =>
    async (dispatch, getState) => {
      const data = isOutdated(getState()) ? undefined : known(getState(), arg)
      return data === undefined ? fetch(arg)(dispatch, getState) : done(data)
    }
  const reads: Reads = { [field]: read, asked: or(text, undefined) }
  const part = { reducerPath: key, reducer, reads }
  mount(part as unknown as Part)
  return Object.assign(fetch, part, {
    known,
    once,
    isOutdated,
    hasFailed,
    isYoungerThan,
    topics: () => topics,
  })
}

/** A list that rarely changes and is fetched once a day. */
export const dailyList = <Key extends string, Field extends string, Row>(
  key: Key,
  type: string,
  field: Field,
  row: Read<Row>,
  call: () => Promise<Answer<Row[]>>,
) => fetchSlice(key, type, { field, data: rows(row), call, freshFor24Hours: (list) => list })

type FillRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  /** The record as it was started, each time another object. Late changes to an earlier one are dropped. */
  begun: Data
}

/**
 * A record that several screens fill, in memory only. `useDraft` reads and changes it. The fill
 * action replaces the whole record. `afterLogout` is its value after a logout and when it is
 * started from empty; a record without one does not belong to the holder.
 */
export function fillSlice<Key extends string, Field extends string, Data extends object>(
  key: Key,
  type: string,
  field: Field,
  initial: Data,
  afterLogout?: Data,
) {
  type Slice = FillRecord<Field, Data>
  const withData = (data: Data, begun = { ...data }): Slice =>
    ({ [field]: data, loading: false, begun }) as unknown as Slice
  const fill = createAction<Data>(type)
  const begin = createAction<Data>(`${type}/begin`)

  function reducer(slice: Slice = withData(initial), action: UnknownAction): Slice {
    if (forgetHolder.match(action)) return afterLogout ? withData(afterLogout) : slice
    if (begin.match(action)) return withData(action.payload)
    if (fill.match(action)) return withData(action.payload, slice.begun)
    return slice
  }
  const empty = afterLogout ?? initial
  return Object.assign(fill, { reducerPath: key, field, reducer, empty, begin })
}

/** The draft that the pages of a flow fill together. */
export type DraftSlice<Data> = BegunSlice<Data> & ((data: Data) => UnknownAction)

/** The part of a draft slice that is needed to start it from empty. */
export type BegunSlice<Data> = {
  reducerPath: string
  field: string
  empty: Data
  begin(data: Data): UnknownAction
}
