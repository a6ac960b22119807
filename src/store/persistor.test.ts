import { afterEach, beforeEach, expect, test, vi } from 'vitest'

const phone = vi.hoisted(() => ({ leave() {} }))
vi.mock('../platform/app', () => ({
  app: {
    onStateChange(listener: (state: string) => void) {
      phone.leave = () => listener('background')
    },
  },
}))

const secrets = vi.hoisted(() => new Map<string, string>())
vi.mock('../platform/secureStore', () => ({
  secureStore: {
    get: async (key: string) => secrets.get(key) ?? null,
    set: async (key: string, value: string) => void secrets.set(key, value),
    delete: async (key: string) => void secrets.delete(key),
  },
}))

const stored = new Map<string, string>()

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 4, 1, 10, 0) })
  stored.clear()
  secrets.clear()
  secrets.set('walletID', user.walletId)
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
  })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** Starts the client with fresh modules. */
async function start() {
  vi.resetModules()
  const { store, persistor } = await import('./store')
  await persistor.restored
  return store
}

/** Loads the lists of the payments, as their first page does. */
async function listsIn(store: Awaited<ReturnType<typeof start>>) {
  await import('./paymentSlices')
  return store.getState() as unknown as Record<'operationPurposes' | 'favorite', object>
}

const lists = {
  OperationPurposes: [{ Value: '1', Txt: 'Rent' }],
  lastFetchDate: '01/05/2024 09:00',
}
const user = { walletId: '0790000001', showBalance: false }

test('a restart restores lists and settings, and the data of the holder is stored encrypted', async () => {
  stored.set('root', JSON.stringify({ operationPurposes: { ...lists, loading: true } }))
  const store = await start()
  expect((await listsIn(store)).operationPurposes).toEqual({ ...lists, loading: false })

  const { fillUserSettings } = await import('./accountSlices')
  store.dispatch(fillUserSettings({ ...user, privateToken: 'secret', publicToken: 'secret' }))
  await vi.advanceTimersByTimeAsync(1000)
  expect(JSON.stringify([...stored])).not.toMatch(/secret|0790000001/)

  const next = await start()
  expect((await listsIn(next)).operationPurposes).toEqual({ ...lists, loading: false })
  expect(next.getState().userSettings.UserSettings).toEqual({
    ...user,
    privateToken: '',
    publicToken: '',
  })
})

test('a stored list survives starts that do not use it, but not a change of language', async () => {
  stored.set('root', JSON.stringify({ operationPurposes: lists }))
  const change = async () => {
    const store = await start()
    const { fillAppSettings } = await import('./accountSlices')
    store.dispatch(fillAppSettings(store.getState().appSettings.AppSettings))
    await vi.advanceTimersByTimeAsync(1000)
  }
  await change()
  expect((await listsIn(await start())).operationPurposes).toMatchObject(lists)

  await change()
  const { serverLanguageChanged } = await import('../services/core/serverLanguageChanged')
  serverLanguageChanged.tell()
  await vi.advanceTimersByTimeAsync(1000)
  expect((await listsIn(await start())).operationPurposes).toMatchObject({ OperationPurposes: [] })
})

test('a change is stored when the client goes to the background right after it', async () => {
  const store = await start()
  const { fillUserSettings } = await import('./accountSlices')
  store.dispatch(fillUserSettings(user))
  phone.leave()
  expect((await start()).getState().userSettings.UserSettings).toMatchObject(user)
})

test('settings of a holder who is no longer signed in are not restored', async () => {
  const store = await start()
  const { fillUserSettings } = await import('./accountSlices')
  store.dispatch(fillUserSettings(user))
  phone.leave()
  secrets.set('walletID', '0790000020')
  expect((await start()).getState().userSettings.UserSettings.walletId).toBe('')
})

test('a damaged row in a stored list is dropped, and the other rows stay', async () => {
  const [row] = lists.OperationPurposes
  const OperationPurposes = [null, row, {}, { Value: '2', Txt: null }]
  stored.set('root', JSON.stringify({ operationPurposes: { ...lists, OperationPurposes } }))
  expect((await listsIn(await start())).operationPurposes).toMatchObject({
    OperationPurposes: [row],
  })
})

test.each([
  ['no JSON', '{"operationPurposes":'],
  ['no record', 'null'],
  [
    'a damaged list',
    JSON.stringify({ operationPurposes: { ...lists, OperationPurposes: [null] } }),
  ],
  ['a lost date', JSON.stringify({ operationPurposes: { OperationPurposes: [] } })],
  ['a key that is never stored', JSON.stringify({ favorite: { favorite: [{ billName: 'Old' }] } })],
])('%s leaves the initial state', async (_, text) => {
  stored.set('root', text)
  const { operationPurposes, favorite } = await listsIn(await start())
  expect(operationPurposes).toEqual({
    OperationPurposes: [],
    loading: false,
    lastFetchDate: '01/05/2024 10:00',
  })
  expect(favorite).toMatchObject({ favorite: [] })
})
