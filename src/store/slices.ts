import { createAction, createAsyncThunk, createSlice, type Draft } from '@reduxjs/toolkit'
import { getConditionResult, getFetchDate } from '../utils/sharedUtils'

/** Sent at logout: whatever belongs to one holder goes back to its initial record. */
export const forgetHolder = createAction('session/forgetHolder')

/** The number before "=>" is what the server knows: "205=>TransferMoneyIndividual" is "205". */
export const codeOf = (value: string) => value.split('=>')[0]!

export type FetchRecord<Field extends string, Data> = { [F in Field]: Data } & {
  loading: boolean
  lastFetchDate?: string
  /** The dispatch whose reply counts. A late reply to an earlier one is dropped. */
  request?: string
}

type FetchSliceOptions<Field extends string, Data, Payload, Arg> = {
  /** The action's type text, such as "RegistrationFlow/fetchAllCountries". */
  type: string
  field: Field
  initial: Data
  call: (arg: Arg) => Promise<Payload>
  /** What the data field receives; undefined keeps data and date as they are. */
  map: (payload: Payload, arg: Arg) => Data | undefined
  /** Keeps `lastFetchDate`. */
  dated?: boolean
  /** Skips the fetch while this list is present and at most 24 hours old. */
  freshFor24Hours?: (data: Data) => unknown[]
  /** Empties the data while a new fetch runs, and when it fails. */
  clears?: boolean
  /** Belongs to the signed-in holder and is forgotten at logout. */
  ofHolder?: boolean
}

/** One fetched list: a thunk that calls the server and the record that its reply fills. */
export function fetchSlice<Key extends string, Field extends string, Data, Payload, Arg = void>(
  key: Key,
  options: FetchSliceOptions<Field, Data, Payload, Arg>,
) {
  type SliceRecord = FetchRecord<Field, Data>
  const { field, initial, map, freshFor24Hours, clears } = options
  const initialState = () =>
    ({
      [field]: initial,
      loading: false,
      ...(options.dated && { lastFetchDate: getFetchDate() }),
    }) as SliceRecord

  const fetch = createAsyncThunk<Payload, Arg>(options.type, (arg) => options.call(arg), {
    condition: (_, { getState }) => {
      if (!freshFor24Hours) return true
      const record = (getState() as Record<Key, SliceRecord>)[key]
      return getConditionResult({
        mainObject: record,
        array: freshFor24Hours(record[field]),
        date: record.lastFetchDate,
      })
    },
  })

  const isLatest = (record: Draft<SliceRecord>, { requestId }: { requestId: string }) =>
    record.request === requestId
  const setData = (record: Draft<SliceRecord>, data: Data) => {
    ;(record as SliceRecord)[field] = data as SliceRecord[Field]
  }

  const { reducer } = createSlice({
    name: key,
    initialState,
    reducers: {},
    extraReducers: (builder) =>
      builder
        .addCase(fetch.pending, (record, { meta }) => {
          record.loading = true
          record.request = meta.requestId
          if (clears) setData(record, initial)
        })
        .addCase(fetch.fulfilled, (record, { meta, payload }) => {
          if (!isLatest(record, meta)) return
          record.loading = false
          const data = map(payload, meta.arg)
          if (data === undefined) return
          setData(record, data)
          if (options.dated) record.lastFetchDate = getFetchDate()
        })
        .addCase(fetch.rejected, (record, { meta }) => {
          if (!isLatest(record, meta)) return
          record.loading = false
          if (clears) setData(record, initial)
        })
        .addCase(forgetHolder, (record) => (options.ofHolder ? initialState() : record)),
  })
  return { key, reducer, fetch }
}

/**
 * One record that screens fill step by step. The fill action replaces it whole, one step after the
 * dispatch: whoever reads it back waits for the dispatch.
 */
export function fillSlice<Key extends string, Field extends string, Data extends object>(
  key: Key,
  { type, field, initial }: { type: string; field: Field; initial: Data },
) {
  type SliceRecord = { [F in Field]: Data } & { loading: boolean }
  const initialState = { [field]: initial, loading: false } as SliceRecord
  const fill = createAsyncThunk(type, async (data: Data) => ({ data }))

  const { reducer } = createSlice({
    name: key,
    initialState,
    reducers: {},
    extraReducers: (builder) =>
      builder
        .addCase(fill.pending, (record) => {
          record.loading = true
        })
        .addCase(fill.fulfilled, (record, { payload }) => {
          ;(record as SliceRecord)[field] = payload.data as SliceRecord[Field]
          record.loading = false
        })
        .addCase(fill.rejected, (record) => {
          record.loading = false
        })
        .addCase(forgetHolder, () => initialState),
  })
  return { key, reducer, fill }
}
