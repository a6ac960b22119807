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

/** A phone that a wallet was signed in on. */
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

/** The wallet's phones, with `GetAll` also those that were removed. */
export const GetDevicesByWalletId = shows(['devices'], (walletID: string, GetAll?: boolean) =>
  innerAnswer(
    get('UserDevicesLogin/Get', anything, { WalletID: EncryptData(walletID), GetAll: !!GetAll }),
    rows(userDevice),
  ),
)

export const CreateDevice = (device: UserDeviceRecord) =>
  innerAnswer(CrudService.Create('UserDevicesLogin/Create', device, anything))

/** Notes that the holder signed in on a listed phone. */
export const UpdateDeviceLastLogin = (device: UserDevice) =>
  innerAnswer(CrudService.Create('UserDevicesLogin/Update', device, anything))

/** Without a code only a sign-in may do it. */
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
