import { afterEach, expect, test, vi } from 'vitest'
import { readSandboxSettings, readSettings } from './settings'

afterEach(() => vi.unstubAllEnvs())

test.each([
  ['settings of its own', {}, undefined],
  ['an address of the sandbox', { GEO_IP_URL: 'https://rudaza.jo/sandbox/outside/geo' }, /GEO_IP/],
  ['an address without encryption', { API_URL: 'http://rudaza.jo/api/' }, /API_URL/],
  ['a path as an address', { API_URL: '/api/' }, /API_URL/],
  ['an id of zeros', { PUSH_APP_ID: '00000000-0000-0000-0000-000000000000' }, /PUSH_APP_ID/],
  ['another word for true', { isPROD: 'TRUE' }, /isPROD/],
  ['no key of the middleware', { CERTIFICATE_PINS: '' }, /CERTIFICATE_PINS/],
])('a production build for phones with %s', (_, own, refusal) => {
  for (const name of Object.keys(readSandboxSettings()))
    vi.stubEnv(name, `https://rudaza.jo/${name}`)
  for (const [name, value] of Object.entries({ isPROD: 'true', ...own })) vi.stubEnv(name, value)
  const read = () => readSettings({ isForPhones: true })
  if (refusal) expect(read).toThrow(refusal)
  else expect(read()).toMatchObject({ isPROD: 'true' })
})
