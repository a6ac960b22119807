import { afterEach, expect, test, vi } from 'vitest'
import { parseSettings, readSandboxSettings, readSettings } from './settings'

afterEach(() => vi.unstubAllEnvs())

const pin = 'vT0e0nUPYWwUTA5Ew9ZyMFMtFYrdxzBQNYhAcZ2yFQA='

/** Settings that a release could have. */
const own = {
  isPROD: 'true',
  API_URL: 'https://rudaza.jo/api/',
  APP_URL: 'https://rudaza.jo',
  EnsaltKey: 'a key of thirty-two bytes really',
  EnIVKey: 'an IV of 16 byte',
  EncryptKeyPinCode: '8402957316620485',
  DePasswordKey: 'password',
  DesaltKey: 'salt',
  DeIVKey: 'A0b1c2d3e4f5061728394a5b6c7d8e9f',
  PUSH_APP_ID: '5e0f3d2c-7a41-4b8e-9c6d-1f2a3b4c5d6e',
  CERTIFICATE_PINS: `${pin} ${pin}`,
  WalletMailDomain: 'rudaza.jo',
  ProductWebHost: 'www.rudaza.jo',
}

const read = (changes: Record<string, string>, isForPhones = true) => {
  for (const name of Object.keys(readSandboxSettings())) vi.stubEnv(name, '')
  for (const [name, value] of Object.entries({ ...own, ...changes })) vi.stubEnv(name, value)
  return readSettings({ isForPhones })
}

test('a production build takes settings of its own', () => {
  expect(read({})).toMatchObject(own)
  expect(read({ API_URL: '/api/', APP_URL: '/', CERTIFICATE_PINS: '' }, false).API_URL).toBe(
    '/api/',
  )
})

test.each([
  ['isPROD', 'TRUE'],
  ['API_URL', ''],
  ['API_URL', '/api/'],
  ['API_URL', 'http://rudaza.jo/api/'],
  ['APP_URL', 'rudaza.jo'],
  ['GEO_IP_URL', 'https://rudaza.jo/sandbox/outside/geo'],
  ['EnsaltKey', 'a key that lost its end'],
  ['EnsaltKey', readSandboxSettings().EnsaltKey!],
  ['EnIVKey', 'an IV of 17 bytés'],
  ['EncryptKeyPinCode', '840295731662048x'],
  ['DePasswordKey', ''],
  ['DeIVKey', 'G0b1c2d3e4f5061728394a5b6c7d8e9f'],
  ['WalletMailDomain', 'rudaza.example'],
  ['ProductWebHost', 'https://rudaza.jo'],
  ['PUSH_APP_ID', '00000000-0000-0000-0000-000000000000'],
  ['CERTIFICATE_PINS', ''],
  ['CERTIFICATE_PINS', pin],
  ['CERTIFICATE_PINS', `${pin} sha256/${pin}`],
])('a production build for phones refuses %s=%s by name', (name, value) => {
  expect(() => read({ [name]: value })).toThrow(name)
})

test('values of .env keep their end', () => {
  expect(parseSettings('A=1\\$2\nB="3#4" # five\nC= # $6')).toEqual({ A: '1$2', B: '3#4', C: '' })
  expect(() => parseSettings('A=1\nDesaltKey=1$2')).toThrow('DesaltKey')
  expect(() => parseSettings('A=1\nDesaltKey=1#2')).toThrow('DesaltKey')
})
