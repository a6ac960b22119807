import * as SecureStore from 'expo-secure-store'
import { inTurn } from '../../utils/inTurn'
import { newId } from '../newId'
import { plainStore } from '../plainStore'
import type { SecureStore as Store } from './types'

// An iPhone keeps the keychain when the app is deleted. The service name is created per installation and
// is deleted with the app, so that a new installation doesn't find the credentials of the old one.
async function openKeychain(): Promise<SecureStore.SecureStoreOptions> {
  let keychainService = await plainStore.get('keychainService')
  if (!keychainService) {
    keychainService = newId()
    await plainStore.set('keychainService', keychainService)
  }
  // Not only while unlocked: a push message may start the app on a locked phone.
  return { keychainService, keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }
}

let opened: ReturnType<typeof openKeychain> | undefined

const keychain = () =>
  (opened ??= openKeychain().catch((failure) => {
    opened = undefined
    throw failure
  }))

// Decrypting is slow, and each request to the server needs several values. Failed reads are not cached:
// the next one may succeed.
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
