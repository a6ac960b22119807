import * as SecureStore from 'expo-secure-store'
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
  return { keychainService, keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY }
}

let opened: ReturnType<typeof openKeychain> | undefined

const keychain = () =>
  (opened ??= openKeychain().catch((failure) => {
    opened = undefined
    throw failure
  }))

export const secureStore: Store = {
  get: async (key) => SecureStore.getItemAsync(key, await keychain()),
  set: async (key, value) => SecureStore.setItemAsync(key, value, await keychain()),
  delete: async (key) => SecureStore.deleteItemAsync(key, await keychain()),
}
