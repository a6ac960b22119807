import { changes, shows } from './core/changes'
import { EncryptData } from './core/encryption'
import {
  anything,
  nonEmptyText,
  number,
  or,
  record,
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

/** The phones of a wallet. `GetAll` includes removed ones. */
export const GetDevicesByWalletId = shows(['devices'], (walletID: string, GetAll?: boolean) =>
  innerAnswer(
    get('UserDevicesLogin/Get', anything, { WalletID: EncryptData(walletID), GetAll: !!GetAll }),
    rows(userDevice),
  ),
)

export const CreateDevice = (device: UserDeviceRecord) =>
  innerAnswer(CrudService.Create('UserDevicesLogin/Create', device, anything))

/** Updates the time of the last sign-in on a registered phone. */
export const UpdateDeviceLastLogin = (device: UserDevice) =>
  innerAnswer(CrudService.Create('UserDevicesLogin/Update', device, anything))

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
