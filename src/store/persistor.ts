import { createAction, SHOULD_AUTOBATCH, type Store } from '@reduxjs/toolkit'
import { app } from '../platform/app'
import { getSecureWalletID } from '../services/core/deviceStorage'
import { Unreadable } from '../services/core/read'
import { serverLanguageChanged } from '../services/core/serverLanguageChanged'
import { withTimeout } from '../utils/withTimeout'
import type { Part, Reads } from './slices'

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

/** The records of a stored text, as they are. */
function recordsIn(text: string | null, keys: readonly string[]): Slices {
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
/** The tokens' only lasting home is the secure store. */
const withoutTokens = (name: string, value: unknown) => (name in emptyTokens ? undefined : value)

/** Where the text of some slices is kept. */
type PersistedGroup = {
  keys: readonly string[]
  get(): Promise<string | null>
  set(text: string): Promise<void>
}

/**
 * What a group holds, or nothing when it can't be read. A locked phone may refuse it: a client that was
 * started in the background waits until somebody opens it.
 */
async function readGroup(group: PersistedGroup): Promise<string | null> {
  try {
    return await withTimeout(patience, group.get())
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
 * Keeps slices across restarts: puts the stored ones in place, then writes each group that has changed.
 * What is stored of a list that nobody has read yet is kept as it is, and read when the list is mounted.
 */
export function createPersistor(store: Store, groups: PersistedGroup[]) {
  const slices = () => store.getState() as Slices
  const reads: Record<string, Reads | undefined> = {}
  let unread: Slices = {}
  const changed = new Set<PersistedGroup>()
  let timer: ReturnType<typeof setTimeout> | undefined
  let isOver = false

  function save() {
    clearTimeout(timer)
    timer = undefined
    if (isOver) return
    for (const group of changed) {
      const members = group.keys.flatMap((key) => {
        const slice = slices()[key] ?? unread[key]
        return slice ? `"${key}":${textOf(slice)}` : []
      })
      // A write that fails is made up for by the next one.
      group.set(`{${members}}`).catch(() => {})
    }
    changed.clear()
  }

  /** The stored records of these slices, as far as they can be read. */
  function takeUnread(initial: Slices) {
    const taken: Slices = {}
    for (const key of Object.keys(unread)) {
      if (!(key in initial)) continue
      const slice = readSlice(initial[key]!, unread[key], reads[key])
      if (slice) taken[key] = slice
      delete unread[key]
    }
    return taken
  }
  // They have their texts in the old language.
  serverLanguageChanged.add(() => {
    unread = {}
    groups.forEach((group) => changed.add(group))
    timer ??= setTimeout(save, writeInterval)
  })

  async function restore() {
    const read = groups.map(async (group) => recordsIn(await readGroup(group), group.keys))
    unread = Object.assign({}, ...(await Promise.all(read)))
    const stored = takeUnread(slices())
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
      for (const group of groups)
        if (group.keys.some((key) => known[key] !== before[key])) changed.add(group)
      if (changed.size) timer ??= setTimeout(save, writeInterval)
    })
    app.onStateChange((state) => {
      if (state !== 'active') save()
    })
  }

  return {
    /** Puts a list that has just been mounted in its place, as it was stored if it was. */
    mount({ reducerPath, reducer, reads: ofPart }: Part) {
      reads[reducerPath] = ofPart
      const initial = reducer(undefined, { type: 'initial' }) as Slice
      // Phones run a module when it is first needed, also while a page is drawn. Others that read the
      // store are told after that.
      const meta = { [SHOULD_AUTOBATCH]: true }
      store.dispatch({ ...restoreSlices(takeUnread({ [reducerPath]: initial })), meta })
    },
    /** Resolves when screens can read the store. */
    restored: restore(),
    /** Writes now what has changed. */
    save,
    /** Leaves the storage to the client's next start. */
    end: () => void (isOver = true),
  }
}
