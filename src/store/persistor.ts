import { createAction, SHOULD_AUTOBATCH, type Store } from '@reduxjs/toolkit'
import { app } from '../platform/app'
import { getSecureWalletID } from '../services/core/deviceStorage'
import { Unreadable } from '../services/core/read'
import { serverLanguageChanged } from '../services/core/serverLanguageChanged'
import { withTimeout } from '../utils/withTimeout'
import type { Part, Reads } from './slices'

type Slice = Record<string, unknown>
type Slices = Record<string, Slice>

/** Milliseconds after which the client starts without its stored state. */
const READ_TIMEOUT = 100_000
/** Changes come in bursts, so they are collected for this many milliseconds and written together. */
const WRITE_DELAY = 1000

/** Replaces slices by the stored ones. */
export const restoreSlices = createAction<Slices>('root/restoreSlices')

const isRecord = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const hasSameType = (initial: unknown, value: unknown) =>
  Array.isArray(initial)
    ? Array.isArray(value) && value.every(isRecord)
    : isRecord(initial)
      ? isRecord(value)
      : typeof value === typeof initial

/**
 * Validates a stored slice: returns its known fields, or undefined when one of them is damaged.
 * Lists from the server are validated like a reply, since another release may have stored them.
 */
function readSlice(initial: Slice, stored: Slice, reads: Reads = {}): Slice | undefined {
  const slice: Slice = { loading: false }
  for (const field of Object.keys(initial)) {
    if (field === 'loading') continue
    const value = stored[field]
    const read = reads[field]
    if (!read && !hasSameType(initial[field], value)) return
    try {
      slice[field] = read ? read(value) : value
    } catch (error) {
      if (error instanceof Unreadable) return
      throw error
    }
  }
  return slice
}

/** Parses the slices in a stored text, without validating them. */
function parseSlices(text: string | null, keys: readonly string[]): Slices {
  try {
    const stored: unknown = JSON.parse(text ?? '')
    if (!isRecord(stored)) return {}
    return Object.fromEntries(
      keys.flatMap((key) => (isRecord(stored[key]) ? [[key, stored[key]]] : [])),
    )
  } catch {
    return {}
  }
}

const emptyTokens = { privateToken: '', publicToken: '' }
/** Tokens are stored in the secure store only. */
const withoutTokens = (name: string, value: unknown) => (name in emptyTokens ? undefined : value)

/** Slices that are stored together, and where their text is read and written. */
type PersistedGroup = {
  keys: readonly string[]
  get(): Promise<string | null>
  set(text: string): Promise<void>
}

/**
 * Reads the stored text of a group; null when it can't be read. A locked phone may refuse access: a
 * client that was started in the background waits until it is opened.
 */
async function readGroup(group: PersistedGroup): Promise<string | null> {
  try {
    return await withTimeout(READ_TIMEOUT, group.get())
  } catch {
    if (app.isActive()) return null
    await new Promise<void>((resolve) => {
      const stop = app.onStateChange((state) => {
        if (state !== 'active') return
        stop()
        resolve()
      })
    })
    return readGroup(group)
  }
}

const texts = new WeakMap<Slice, string>()
function textOf(slice: Slice) {
  const text = texts.get(slice) ?? JSON.stringify(slice, withoutTokens)
  texts.set(slice, text)
  return text
}

/**
 * Stores slices across restarts: restores them at the start, then writes every group that has
 * changed. Stored lists whose slice is not mounted yet are kept unchanged, and validated when it is
 * mounted.
 */
export function createPersistor(store: Store, groups: PersistedGroup[]) {
  const slices = () => store.getState() as Slices
  const reads: Record<string, Reads | undefined> = {}
  let unmounted: Slices = {}
  const changed = new Set<PersistedGroup>()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isEnded = false

  function save() {
    clearTimeout(timer)
    timer = undefined
    if (isEnded) return
    for (const group of changed) {
      const members = group.keys.flatMap((key) => {
        const slice = slices()[key] ?? unmounted[key]
        return slice ? `"${key}":${textOf(slice)}` : []
      })
      // A failed write needs no retry: the next one contains the whole group again.
      group.set(`{${members}}`).catch(() => {})
    }
    changed.clear()
  }

  /** Takes the stored data of these slices, as far as it is valid. */
  function takeUnmounted(initial: Slices) {
    const taken: Slices = {}
    for (const key of Object.keys(unmounted)) {
      if (!(key in initial)) continue
      const slice = readSlice(initial[key]!, unmounted[key]!, reads[key])
      if (slice) taken[key] = slice
      delete unmounted[key]
    }
    return taken
  }
  // The lists that are not mounted have their texts in the old language.
  serverLanguageChanged.add(() => {
    unmounted = {}
    groups.forEach((group) => changed.add(group))
    timer ??= setTimeout(save, WRITE_DELAY)
  })

  async function restore() {
    const read = groups.map(async (group) => parseSlices(await readGroup(group), group.keys))
    unmounted = Object.assign({}, ...(await Promise.all(read)))
    const stored = takeUnmounted(slices())
    const user = stored.userSettings?.UserSettings as { walletId?: string } | undefined
    if (user) stored.userSettings!.UserSettings = { ...user, ...emptyTokens }
    // Another browser tab may have stored its holder after this one was signed out here.
    if (user?.walletId && user.walletId !== (await getSecureWalletID().catch(() => null)))
      delete stored.userSettings
    store.dispatch(restoreSlices(stored))

    let known = slices()
    store.subscribe(() => {
      const before = known
      known = slices()
      for (const group of groups)
        if (group.keys.some((key) => known[key] !== before[key])) changed.add(group)
      if (changed.size) timer ??= setTimeout(save, WRITE_DELAY)
    })
    app.onStateChange((state) => {
      if (state !== 'active') save()
    })
  }

  return {
    /** Adds a list whose module has just loaded, with its stored data if there is any. */
    mount({ reducerPath, reducer, reads: ofPart }: Part) {
      reads[reducerPath] = ofPart
      const initial = reducer(undefined, { type: 'initial' }) as Slice
      // On phones a module may load while a component renders. Batching notifies the subscribers
      // after that.
      const meta = { [SHOULD_AUTOBATCH]: true }
      store.dispatch({ ...restoreSlices(takeUnmounted({ [reducerPath]: initial })), meta })
    },
    /** Resolves when the stored state is restored. */
    restored: restore(),
    /** Writes all pending changes now. */
    save,
    /** Stops writing, so that the restarted client finds the storage unchanged. */
    end: () => void (isEnded = true),
  }
}
