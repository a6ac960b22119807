import { createAction, type Store } from '@reduxjs/toolkit'
import { app } from '../platform/app'
import { getSecureWalletID } from '../services/core/deviceStorage'
import { Unreadable } from '../services/core/read'
import { inTime } from '../utils/inTime'
import type { Reads } from './slices'

type Slice = Record<string, unknown>
type Slices = Record<string, Slice>

/** After this many milliseconds the client starts without its stored state. */
const patience = 100_000
/** Changes come in bursts, so they are written together. */
const writeInterval = 1000

/** Puts stored slices in the place of the initial ones. */
export const restoreSlices = createAction<Slices>('root/restoreSlices')

const isRecord = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const hasKindOf = (initial: unknown, value: unknown) =>
  Array.isArray(initial)
    ? Array.isArray(value) && value.every(isRecord)
    : isRecord(initial)
      ? isRecord(value)
      : typeof value === typeof initial

/**
 * The stored slice with the fields that the client knows, or nothing when one of them is damaged. A
 * list that the server gave is read like its answers: an earlier version may have kept any rows.
 */
function readSlice(initial: Slice, stored: unknown, reads: Reads = {}): Slice | undefined {
  if (!isRecord(stored)) return
  const slice: Slice = { loading: false }
  for (const field of Object.keys(initial)) {
    if (field === 'loading') continue
    const value = stored[field]
    const read = reads[field]
    if (!read && !hasKindOf(initial[field], value)) return
    try {
      slice[field] = read ? read(value) : value
    } catch (error) {
      if (error instanceof Unreadable) return
      throw error
    }
  }
  return slice
}

function readSlices(
  text: string | null,
  initial: Slices,
  keys: readonly string[],
  reads: Record<string, Reads | undefined>,
) {
  let stored: unknown
  try {
    stored = JSON.parse(text ?? '')
  } catch {
    return {}
  }
  const slices: Slices = {}
  for (const key of keys) {
    const slice = isRecord(stored) && readSlice(initial[key]!, stored[key], reads[key])
    if (slice) slices[key] = slice
  }
  return slices
}

const emptyTokens = { privateToken: '', publicToken: '' }
/** The tokens' only lasting home is the secure store. */
const withoutTokens = (name: string, value: unknown) => (name in emptyTokens ? undefined : value)

/** Where the text of some slices is kept. */
type Shelf<Key> = {
  keys: readonly Key[]
  get(): Promise<string | null>
  set(text: string): Promise<void>
}

const texts = new WeakMap<Slice, string>()
function textOf(slice: Slice) {
  const text = texts.get(slice) ?? JSON.stringify(slice, withoutTokens)
  texts.set(slice, text)
  return text
}

/**
 * Keeps slices across restarts: puts the stored ones in place, then writes each shelf that has changed.
 */
export function createPersistor<State extends object>(
  store: Store<State>,
  shelves: Shelf<keyof State & string>[],
  reads: Record<string, Reads | undefined>,
) {
  const slices = () => store.getState() as unknown as Slices
  const changed = new Set<Shelf<string>>()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isOver = false

  function save() {
    clearTimeout(timer)
    timer = undefined
    if (isOver) return
    for (const shelf of changed) {
      const members = shelf.keys.map((key) => `"${key}":${textOf(slices()[key]!)}`)
      // A write that fails is made up for by the next one.
      shelf.set(`{${members}}`).catch(() => {})
    }
    changed.clear()
  }

  async function restore() {
    const read = shelves.map(async ({ keys, get }) =>
      readSlices(await inTime(patience, get()).catch(() => null), slices(), keys, reads),
    )
    const stored: Slices = Object.assign({}, ...(await Promise.all(read)))
    const user = stored.userSettings?.UserSettings as { walletId?: string } | undefined
    if (user) stored.userSettings!.UserSettings = { ...user, ...emptyTokens }
    // Another page may have written its holder's after they had signed out here.
    if (user?.walletId && user.walletId !== (await getSecureWalletID().catch(() => null)))
      delete stored.userSettings
    store.dispatch(restoreSlices(stored))

    let known = slices()
    store.subscribe(() => {
      const before = known
      known = slices()
      for (const shelf of shelves)
        if (shelf.keys.some((key) => known[key] !== before[key])) changed.add(shelf)
      if (changed.size) timer ??= setTimeout(save, writeInterval)
    })
    app.onStateChange((state) => {
      if (state !== 'active') save()
    })
  }

  return {
    /** Resolves when screens can read the store. */
    restored: restore(),
    /** Writes now what has changed. */
    save,
    /** Leaves the storage to the client's next start. */
    end: () => void (isOver = true),
  }
}
