import { CrudService } from './CrudService'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'

/** A phone that a wallet was signed in on. */
export type UserDeviceRecord = {
  appVersion: string
  deviceActivationDate: string
  deviceID: string
  deviceLastLoginDate: string
  deviceName: string
  oS: string
  oSVersion: string
  userName: string
  walletID: string
}
export type UserDevice = UserDeviceRecord & {
  requestId: string
  /** 0 for a phone that is still registered. */
  isDeleted: number
}

// These endpoints put the result of the work itself into an envelope within the envelope.
type Nested<Data = unknown> = RestEnvelope<RestEnvelope<Data>>

const nothing = () => undefined

/** The wallet's phones, with `GetAll` also those that were removed; nothing when they can't be read. */
export const GetDevicesByWalletId = (walletID: string, GetAll = false) =>
  httpClient
    .get<Nested<UserDevice[]>>('UserDevicesLogin/Get', { WalletID: EncryptData(walletID), GetAll })
    .then((reply) => reply.data, nothing)

export const CreateDevice = (device: UserDeviceRecord) =>
  CrudService.Create<RestEnvelope>('UserDevicesLogin/Create', device).catch(nothing)

/** Notes that the holder signed in on a listed phone. */
export const UpdateDeviceLastLogin = (device: UserDevice) =>
  httpClient
    .post<Nested>('UserDevicesLogin/Update', { requestObj: device })
    .then((reply) => reply.data, nothing)

/** The phone is gone when `data.succeeded` is true as well. Without a code only a sign-in may do it. */
export async function DeleteDevice(requestId: string, verificationCode = '') {
  const reply = await httpClient.post<Nested>('UserDevicesLogin/Delete', {
    requestId: EncryptData(requestId),
    verificationCode: verificationCode && EncryptData(verificationCode),
  })
  return reply.succeeded ? reply : undefined
}
