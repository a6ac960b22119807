import dayjs from 'dayjs'
import { device } from '../platform/device'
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

/** A wallet may be signed in on so many phones. */
const MAX_DEVICES = 3

type Holder = { walletID: string; fullName?: string }

/** Whether a phone is one of the wallet's, or would be the first that it ever had. */
export const isKnownDevice = (
  devices: Pick<UserDevice, 'deviceID' | 'isDeleted'>[],
  deviceID: string,
) => !devices.length || devices.some((row) => !row.isDeleted && row.deviceID === deviceID)

/**
 * What a phone needs to become one of the wallet's: nothing, its own record, or first the removal of
 * the phone that was signed in on longest ago.
 */
export function findDeviceSlot(
  deviceID: string,
  devices: Pick<UserDevice, 'deviceID' | 'deviceLastLoginDate' | 'requestId'>[],
): 'taken' | 'free' | 'none' | { insteadOf: string } {
  if (devices.some((row) => row.deviceID === deviceID)) return 'taken'
  if (devices.length < MAX_DEVICES) return 'free'
  let oldest = { at: Date.now(), requestId: '' }
  for (const { deviceLastLoginDate, requestId } of devices) {
    const at = dayjs(deviceLastLoginDate || null).valueOf()
    if (at < oldest.at) oldest = { at, requestId }
  }
  return oldest.requestId ? { insteadOf: oldest.requestId } : 'none'
}

/** Adds this phone to the wallet's and tells the holder by SMS, unless `silent`. */
export async function InsertDevice({
  walletID,
  fullName = '',
  silent = false,
}: Holder & { silent?: boolean }) {
  const now = dayjs().locale('en').format('YYYY-MM-DDTHH:mm:ssZ')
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
  if (answer.outcome === 'done' && !silent)
    await SendSMS(walletID, 'MultiDeviceMssg', { deviceName: fullModel })
}

/** Whether the holder may go on with code and PIN here; a new phone asks for the identity first. */
export async function isKnownPhone(walletID: string) {
  const deviceID = await device.id()
  return mapAnswer(await GetDevicesByWalletId(walletID, true), (devices) =>
    isKnownDevice(devices, deviceID),
  )
}

/** After a full sign-in: this phone becomes one of the wallet's. Where that fails, the next one tries again. */
export async function registerPhone(holder: Holder) {
  const devices = dataOf(await GetDevicesByWalletId(holder.walletID))
  if (!devices) return
  const place = findDeviceSlot(await device.id(), devices)
  if (place === 'taken' || place === 'none') return
  const isFree = place === 'free' || (await DeleteDevice(place.insteadOf)).outcome === 'done'
  if (isFree) await InsertDevice(holder)
}

/** Where a signed-in phone stands: with its record, or without one because it was removed or never had any. */
export function findRegistration<Row extends Pick<UserDevice, 'deviceID' | 'isDeleted'>>(
  deviceID: string,
  devices: Row[],
): Row | 'removed' | 'unregistered' {
  const own = devices.filter((row) => row.deviceID === deviceID)
  return own.findLast((row) => !row.isDeleted) ?? (own.length ? 'removed' : 'unregistered')
}

/**
 * After a daily sign-in: notes the visit. False when the holder has removed this phone meanwhile, and
 * undefined when no answer came.
 */
export async function checkPhone(holder: Holder) {
  const answer = await GetDevicesByWalletId(holder.walletID, true)
  if (answer.outcome === 'unknown') return undefined
  if (answer.outcome === 'refused') return true
  const standing = findRegistration(await device.id(), answer.data)
  if (standing === 'removed') return false
  // The sign-in that was to register it did not get that far.
  if (standing === 'unregistered') await registerPhone(holder)
  else await UpdateDeviceLastLogin(standing)
  return true
}
