import { changes, shows } from './core/changes'
import { EncryptData } from './core/encryption'
import { once } from './core/once'
import {
  anything,
  mapped,
  nonEmptyText,
  number,
  or,
  record,
  required,
  rows,
  optionalText,
  type ReadBy,
} from './core/read'
import { CrudService, get, innerAnswer, post } from './core/rest'

/** A phone on which the holder has signed in. */
const userDevice = record({
  requestId: nonEmptyText,
  deviceID: optionalText,
  deviceName: optionalText,
  appVersion: optionalText,
  deviceActivationDate: optionalText,
  deviceLastLoginDate: optionalText,
  oS: optionalText,
  oSVersion: optionalText,
  userName: optionalText,
  walletID: optionalText,
  /** 0 for a phone that is still registered. */
  isDeleted: or(number, 0),
})
export type UserDevice = ReadBy<typeof userDevice>
export type UserDeviceRecord = Omit<UserDevice, 'requestId' | 'isDeleted'>

/** The rows are in a second envelope, which may call itself refused when there are none. */
const userDevices = mapped(record({ data: required(rows(userDevice)) }), ({ data }) => data)

/** The phones of a wallet. `GetAll` includes removed ones. */
export const GetDevicesByWalletId = shows(['devices'], (walletID: string, GetAll?: boolean) =>
  get('UserDevicesLogin/Get', userDevices, { WalletID: EncryptData(walletID), GetAll: !!GetAll }),
)

/** Registers a phone. Sent twice, it would take two of the wallet's places. */
export const CreateDevice = (device: UserDeviceRecord) =>
  once(() => CrudService.Create('UserDevicesLogin/Create', device))

/** Updates the time of the last sign-in on a registered phone. */
export const UpdateDeviceLastLogin = (device: UserDevice) =>
  CrudService.Create('UserDevicesLogin/Update', device)

/** Removes a phone. The server requires an SMS code, except during a sign-in. */
export const DeleteDevice = changes(['devices'], (requestId: string, verificationCode?: string) =>
  innerAnswer(
    post(
      'UserDevicesLogin/Delete',
      {
        requestId: EncryptData(requestId),
        verificationCode: verificationCode === undefined ? '' : EncryptData(verificationCode),
      },
      anything,
    ),
  ),
)
