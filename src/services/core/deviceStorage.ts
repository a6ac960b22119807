import { plainStore } from '../../platform/plainStore'
import { secureStore } from '../../platform/secureStore'
import { startStopwatch } from '../../utils/stopwatch'

/** The secure keys that every request reads. */
export const storageKeys = {
  privateToken: 'privateToken',
  publicToken: 'publicToken',
  lang: 'lang',
  ip: 'ip',
  address: 'address',
} as const

type StorageKey = keyof typeof storageKeys

export const secureStorage = {
  /** Ignores an empty text. To remove a value, call `delete`. */
  async save(key: StorageKey, value?: string | null) {
    if (value) await secureStore.set(key, value)
  },
  async get(key: StorageKey) {
    try {
      return (await secureStore.get(key)) || null
    } catch {
      return null
    }
  },
  delete: (key: StorageKey) => secureStore.delete(key),
}

/** Stores the holder's token, and again the language, which the header of each request names. */
export async function setPrivateToken(token?: string | null) {
  void getLanguage()
    .then((language) => secureStorage.save('lang', language ?? '1'))
    .catch(() => {})
  await secureStorage.save('privateToken', token)
}

/**
 * A private token that the server neither accepts nor renews. It stays stored until the next sign-in, since a client
 * that starts with one asks the holder for nothing but the password.
 */
let endedToken: string | null = null
export const endToken = (token: string | null) => {
  endedToken = token
}
export async function getPrivateToken() {
  const token = await secureStorage.get('privateToken')
  return token === endedToken ? null : token
}

export const setPublicToken = (token?: string | null) => secureStorage.save('publicToken', token)
export const getPublicToken = () => secureStorage.get('publicToken')

/** The token that requests carry: the holder's, or else the phone's own. */
export const currentToken = async () => (await getPrivateToken()) ?? (await getPublicToken())

/** A credential in the secure store. Setting an empty text deletes it. */
const secureValue = (key: string) => ({
  set: (value: string) => secureStore.set(key, value),
  get: async () => (await secureStore.get(key)) || null,
})
const [pinCode, password, lastOTP, walletID] = [
  secureValue('pinCode'),
  secureValue('password'),
  secureValue('lastOTP'),
  secureValue('walletID'),
]

const tries = secureValue('pinTries')
/** How many wrong PINs and passwords were typed on this phone since the last right PIN. */
export const pinTries = {
  get: async () => Number(await tries.get()),
  set: (count: number) => tries.set(count ? String(count) : ''),
  /** Adds one, and returns the new number. */
  async count() {
    const count = (await pinTries.get()) + 1
    await pinTries.set(count)
    return count
  },
}
/** This many wrong ones sign the holder out. */
export const PIN_TRIES = 5

export const setSecurePinCode = pinCode.set
export const setSecurePassword = password.set
export const setSecureLastOTP = lastOTP.set
export const setSecureWalletID = walletID.set
export const getSecurePinCode = pinCode.get
export const getSecurePassword = password.get
export const getSecureLastOTP = lastOTP.get
export const getSecureWalletID = walletID.get

/** The wallet whose push messages the server sends to this phone. */
export const linkedWallet = secureValue('linkedWallet')

/** A value in the plain store that reads as an empty text while it is missing. */
const plainValue = (key: string) => ({
  set: (value: string) => plainStore.set(key, value),
  get: async () => (await plainStore.get(key)) ?? '',
})
const lastInactive = plainValue('lastInactive')
const isAuthorized = plainValue('isAuthorized')
const guid = plainValue('GUID')
const announcementID = plainValue('AnnouncementID')
const imagePopUpId = plainValue('ImagePopUpId')

/** Measures how long this tab has been in the background. The stored time is shared by all tabs of a browser. */
let timeInBackground: ReturnType<typeof startStopwatch> | undefined

/**
 * Takes the time in milliseconds at which the client went to the background, or an empty text while
 * it is in use.
 */
export function setStorageLastInactive(time = '') {
  timeInBackground = time ? startStopwatch(Number(time)) : undefined
  return lastInactive.set(time)
}
/** Restarts a running measurement, for a holder who has just proven to be present. */
export const restartBackgroundTimer = async () => {
  if (timeInBackground) await setStorageLastInactive(String(Date.now()))
}
/** Whole seconds since the client went to the background; 0 while it is in use. */
export const getStorageLastInactive = async () => Math.trunc((timeInBackground?.() ?? 0) / 1000)
export const setStorageIsAuthorized = (value = 'true') => isAuthorized.set(value)
export const getStorageIsAuthorized = async () => Boolean(await isAuthorized.get())
export const setStorageGUID = guid.set
export const getStorageGUID = guid.get
export const setAnnouncementID = announcementID.set
export const getAnnouncementID = announcementID.get
export const setPublishDate = imagePopUpId.set
export const getPublishDate = imagePopUpId.get

/** Stores the language. The next requests ask for texts in it. */
export const setLanguage = (language: string) =>
  Promise.all([plainStore.set('LANGUAGE', language), secureStorage.save('lang', language)])
export const getLanguage = () => plainStore.get('LANGUAGE')

/** When the holder put off an optional update, as ISO 8601 text. */
export const setUpdateLaterDate = (date: string) => plainStore.set('UPDATE_LATER_DATE', date)
export const getUpdateLaterDate = () => plainStore.get('UPDATE_LATER_DATE')
