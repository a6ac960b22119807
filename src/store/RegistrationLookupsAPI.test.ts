import { afterAll, beforeAll, expect, test } from 'vitest'
import { openTestClient } from '../../sandbox/testClient'
import { GetPublicToken } from '../services/core/tokens'
import { settings } from '../settings'
import { lookups } from './RegistrationLookupsAPI'
import { store } from './store'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

test('the lists can be read from a server with new keys, which does not know the old token', async () => {
  await GetPublicToken()
  await middleware.send('PATCH', 'sandbox/state', { tokens: { newKeysAt: Date.now() } })
  expect(await store.dispatch(lookups.cities())).toMatchObject({ outcome: 'done' })
})
