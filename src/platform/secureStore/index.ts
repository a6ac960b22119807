import * as SecureStore from 'expo-secure-store'
import { Platform } from 'react-native'
import { inTurn } from '../../utils/inTurn'
import { newId } from '../newId'
import { plainStore } from '../plainStore'
import type { SecureStore as Store } from './types'

// An iPhone keeps the keychain when the app is deleted. The service name is created per installation and
// is deleted with the app, so that a new installation doesn't find the credentials of the old one.
const keychainOf = (keychainService: string): SecureStore.SecureStoreOptions => ({
  keychainService,
  // Not only while unlocked: a push message may start the app on a locked phone.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
})

async function openKeychain() {
  let name = await plainStore.get('keychainService')
  if (!name) {
    name = newId()
    await plainStore.set('keychainService', name)
  }
  return keychainOf(name)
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

const remove = async (key: string) => SecureStore.deleteItemAsync(key, await keychain())

async function store(key: string, value: string) {
  const options = await keychain()
  try {
    await SecureStore.setItemAsync(key, value, options)
  } catch (failure) {
    const canRead = await SecureStore.getItemAsync(key, options).then(
      () => true,
      () => false,
    )
    if (canRead || Platform.OS !== 'android') throw failure
    // Android can lose the key of a keychain for good, and then neither reads nor writes its values.
    const name = newId()
    await SecureStore.setItemAsync(key, value, keychainOf(name))
    await plainStore.set('keychainService', name)
    opened = Promise.resolve(keychainOf(name))
  }
}

const write = (key: string, value: string | null) =>
  inTurn('secureStore', async () => {
    cache.delete(key)
    // What the phone doesn't store, because its storage is full, lasts until the client ends. The old
    // value must not be back after that.
    if (value === null) await remove(key).catch(() => {})
    else await store(key, value).catch(() => remove(key).catch(() => {}))
    cache.set(key, Promise.resolve(value))
  })

export const secureStore: Store = {
  get: (key) => cache.get(key) ?? read(key),
  set: write,
  delete: (key) => write(key, null),
}
