import * as SecureStore from 'expo-secure-store'
import { inTurn } from '../../utils/inTurn'
import { newId } from '../newId'
import { plainStore } from '../plainStore'
import type { SecureStore as Store } from './types'

// An iPhone's keychain outlives the app. Secrets lie under a name that goes with the installation,
// so that a new one doesn't find the credentials of an earlier one.
async function openKeychain(): Promise<SecureStore.SecureStoreOptions> {
  let keychainService = await plainStore.get('keychainService')
  if (!keychainService) {
    keychainService = newId()
    await plainStore.set('keychainService', keychainService)
  }
  // A message may start the app while the phone is locked.
  return { keychainService, keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }
}

let opened: ReturnType<typeof openKeychain> | undefined

const keychain = () =>
  (opened ??= openKeychain().catch((failure) => {
    opened = undefined
    throw failure
  }))

// Each request reads several, and a phone takes its time to decrypt one. A failed reading is not kept: the
// next one may succeed.
const cache = new Map<string, Promise<string | null>>()

function read(key: string) {
  const reading = keychain().then((options) => SecureStore.getItemAsync(key, options))
  cache.set(key, reading)
  reading.catch(() => cache.get(key) === reading && cache.delete(key))
  return reading
}

const write = (key: string, value: string | null) =>
  inTurn('secureStore', async () => {
    cache.delete(key)
    const options = await keychain()
    await (value === null
      ? SecureStore.deleteItemAsync(key, options)
      : SecureStore.setItemAsync(key, value, options))
    cache.set(key, Promise.resolve(value))
  })

export const secureStore: Store = {
  get: (key) => cache.get(key) ?? read(key),
  set: write,
  delete: (key) => write(key, null),
}
