import { changes, shows } from './core/changes'
import { EncryptData } from './core/encryption'
import { anything, filled, number, or, record, rows, word, type ReadBy } from './core/read'
import { CrudService, get, innerAnswer, post } from './core/rest'

/** A phone that a wallet was signed in on. */
const userDevice = record({
  requestId: filled,
  deviceID: word,
  deviceName: word,
  appVersion: word,
  deviceActivationDate: word,
  deviceLastLoginDate: word,
  oS: word,
  oSVersion: word,
  userName: word,
  walletID: word,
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
