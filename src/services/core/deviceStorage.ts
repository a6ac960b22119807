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
  /** Writes non-empty texts only: `delete` drops a value. */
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

/** False when the token could not be kept: then the next requests would go without it. */
export async function setPrivateToken(token?: string | null) {
  try {
    void getLanguage()
      .then((language) => secureStorage.save('lang', language ?? '1'))
      .catch(() => {})
    await secureStorage.save('privateToken', token)
    return true
  } catch {
    return false
  }
}
export const getPrivateToken = () => secureStorage.get('privateToken')

export const setPublicToken = (token?: string | null) =>
  secureStorage.save('publicToken', token).catch(() => {})
export const getPublicToken = () => secureStorage.get('publicToken')

/** Credentials: an empty text clears one. */
const credential = (key: string) => ({
  set: (value: string) => secureStore.set(key, value),
  get: async () => (await secureStore.get(key)) || null,
})
const [pinCode, password, lastOTP, walletID, wrongPins] = [
  credential('pinCode'),
  credential('password'),
  credential('lastOTP'),
  credential('walletID'),
  credential('wrongPins'),
]
/** A failed write is the result, not a rejection. */
const returned = (write: Promise<void>) => write.catch((failure: unknown) => failure)

/** New ones whose change has no answer yet: only the server knows whether they count. */
const unsettledCredential = (key: string) => {
  const { get, set } = credential(key)
  return { get, set: (value: string) => returned(set(value)) }
}
export const unconfirmedCredentials = {
  pinCode: unsettledCredential('newPinCode'),
  password: unsettledCredential('newPassword'),
}

export const setSecurePinCode = (value: string) => returned(pinCode.set(value))
export const setSecurePassword = (value: string) => returned(password.set(value))
export const setSecureLastOTP = (value: string) => returned(lastOTP.set(value))
export const setSecureWalletID = walletID.set
export const getSecurePinCode = pinCode.get
/** The wrong PINs that were typed in a row on this phone. */
export const getWrongPins = async () => ((await wrongPins.get()) ?? '').split(' ').slice(1)
export const setWrongPins = (pins: string[]) => wrongPins.set(['', ...pins].join(' '))
export const getSecurePassword = password.get
export const getSecureLastOTP = lastOTP.get
export const getSecureWalletID = walletID.get

/** Plain markers that read as an empty text while they are missing. */
const marker = (key: string) => ({
  set: (value: string) => plainStore.set(key, value),
  get: async () => (await plainStore.get(key)) ?? '',
})
const lastInactive = marker('lastInactive')
const isAuthorized = marker('isAuthorized')
const guid = marker('GUID')
const announcementID = marker('AnnouncementID')
const imagePopUpId = marker('ImagePopUpId')

/** All pages of a browser store the same time. Each measures its own absence. */
let timeAway: ReturnType<typeof startStopwatch> | undefined

/** Takes the time in milliseconds at which the client was left, or nothing while it is in use. */
export function setStorageLastInactive(time = '') {
  timeAway = time ? startStopwatch(Number(time)) : undefined
  return lastInactive.set(time)
}
/** Whoever proves to be the holder is there at that moment: an absence that goes on counts from then. */
export const restartAbsence = async () => {
  if (timeAway) await setStorageLastInactive(String(Date.now()))
}
/** Whole seconds since the client was left; 0 while it is in use. */
export const getStorageLastInactive = async () => Math.trunc((timeAway?.() ?? 0) / 1000)
export const setStorageIsAuthorized = (value = 'true') => isAuthorized.set(value)
export const getStorageIsAuthorized = async () => Boolean(await isAuthorized.get())
export const setStorageGUID = guid.set
export const getStorageGUID = guid.get
export const setAnnouncementID = announcementID.set
export const getAnnouncementID = announcementID.get
export const setPublishDate = imagePopUpId.set
export const getPublishDate = imagePopUpId.get

/** Requests ask for texts in it from now on. */
export const setLanguage = (language: string) =>
  Promise.all([plainStore.set('LANGUAGE', language), secureStorage.save('lang', language)])
export const getLanguage = () => plainStore.get('LANGUAGE')

/** When the holder put off an optional update, as ISO 8601 text. */
export const setUpdateLaterDate = (date: string) => plainStore.set('UPDATE_LATER_DATE', date)
export const getUpdateLaterDate = () => plainStore.get('UPDATE_LATER_DATE')
