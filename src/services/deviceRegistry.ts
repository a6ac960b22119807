import dayjs from 'dayjs'
import { device } from '../platform/device'
import { serverNow } from '../utils/serverClock'
import { dataOf, mapAnswer } from './core/answer'
import { EncryptData } from './core/encryption'
import { SendSMS } from './loginServices'
import {
  CreateDevice,
  DeleteDevice,
  GetDevicesByWalletId,
  UpdateDeviceLastLogin,
  type UserDevice,
} from './userDevices'

/** The number of phones on which a wallet can be signed in. */
const MAX_DEVICES = 3

type Holder = { walletID: string; fullName?: string }

/**
 * Whether the phone is registered for the wallet. While a wallet has no registered phones, every
 * phone counts as known.
 */
export const isKnownDevice = (
  devices: Pick<UserDevice, 'deviceID' | 'isDeleted'>[],
  deviceID: string,
) => !devices.length || devices.some((row) => !row.isDeleted && row.deviceID === deviceID)

/**
 * Finds a place for a phone among the registered ones:
 * - `taken`: the phone is registered already.
 * - `free`: the phone can be added.
 * - `insteadOf`: the phone with the oldest sign-in has to be removed first.
 * - `none`: all places are taken, and the oldest sign-in is unknown.
 */
export function findDeviceSlot(
  deviceID: string,
  devices: Pick<UserDevice, 'deviceID' | 'deviceLastLoginDate' | 'requestId'>[],
): 'taken' | 'free' | 'none' | { insteadOf: string } {
  if (devices.some((row) => row.deviceID === deviceID)) return 'taken'
  if (devices.length < MAX_DEVICES) return 'free'
  let oldest = { at: serverNow(), requestId: '' }
  for (const { deviceLastLoginDate, requestId } of devices) {
    const at = dayjs(deviceLastLoginDate || null).valueOf()
    if (at < oldest.at) oldest = { at, requestId }
  }
  return oldest.requestId ? { insteadOf: oldest.requestId } : 'none'
}

/** Registers this phone for the wallet and informs the holder by SMS, unless `silent`. */
export async function InsertDevice({
  walletID,
  fullName = '',
  silent = false,
}: Holder & { silent?: boolean }) {
  const now = dayjs(serverNow()).locale('en').format('YYYY-MM-DDTHH:mm:ssZ')
  const { appVersion, osName, osVersion, fullModel } = device
  const answer = await CreateDevice({
    appVersion,
    deviceActivationDate: now,
    deviceID: await device.id(),
    deviceLastLoginDate: now,
    deviceName: fullModel,
    oS: osName,
    oSVersion: osVersion,
    userName: EncryptData(fullName),
    walletID: EncryptData(walletID),
  })
  // The holder must learn of the new phone, whether or not it was registered.
  if (answer.outcome !== 'unknown' && !silent)
    await SendSMS(walletID, 'MultiDeviceMssg', { deviceName: fullModel })
}

/**
 * Whether this phone is known. On an unknown phone the sign-in asks for the holder's identity
 * first.
 */
export async function isKnownPhone(walletID: string) {
  const deviceID = await device.id()
  return mapAnswer(await GetDevicesByWalletId(walletID, true), (devices) =>
    isKnownDevice(devices, deviceID),
  )
}

/** Registers this phone after a full sign-in. If that fails, the next sign-in tries again. */
export async function registerPhone(holder: Holder) {
  const devices = dataOf(await GetDevicesByWalletId(holder.walletID))
  if (!devices) return
  const place = findDeviceSlot(await device.id(), devices)
  if (place === 'taken' || place === 'none') return
  const isFree = place === 'free' || (await DeleteDevice(place.insteadOf)).outcome === 'done'
  if (isFree) await InsertDevice(holder)
}

/** Finds the registration of a phone, or whether it was removed or never existed. */
export function findRegistration<Row extends Pick<UserDevice, 'deviceID' | 'isDeleted'>>(
  deviceID: string,
  devices: Row[],
): Row | 'removed' | 'unregistered' {
  const own = devices.filter((row) => row.deviceID === deviceID)
  return own.findLast((row) => !row.isDeleted) ?? (own.length ? 'removed' : 'unregistered')
}

/**
 * Updates the phone's registration after `DailyLogin`, the sign-in on a known phone. Returns false
 * if the holder has removed this phone, and undefined if no answer came.
 */
export async function checkPhone(holder: Holder) {
  const answer = await GetDevicesByWalletId(holder.walletID, true)
  if (answer.outcome === 'unknown') return undefined
  if (answer.outcome === 'refused') return true
  const standing = findRegistration(await device.id(), answer.data)
  if (standing === 'removed') return false
  // An earlier sign-in ended before it had registered the phone.
  if (standing === 'unregistered') await registerPhone(holder)
  else await UpdateDeviceLastLogin(standing)
  return true
}
