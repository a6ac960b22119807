import { device } from '../platform/device'
import { done, unknown } from './core/answer'
import type { LoginLogs } from './core/bridge'
import { changes } from './core/changes'
import { privateService, publicService } from './core/defineService'
import { secureStorage } from './core/deviceStorage'
import { EncryptData, encryptMembers } from './core/encryption'
import { languageID } from './core/languageID'
import { loginResult } from './core/loginResult'
import { anything, flag, nothing, or, record, optionalText } from './core/read'
import { CrudService, innerAnswer, items, post } from './core/rest'
import type { Credentials } from './core/tokens'
import { newToken } from './credentialServices'

/** Describes this phone for calls before a sign-in. */
export const fillLoginLog = async (): Promise<LoginLogs> => ({
  // The client looks up its IP address when it starts, so that a sign-in needn't wait for that service.
  iPAddress: (await secureStorage.get('ip')) ?? '',
  deviceName: device.ownName,
  deviceId: await device.id(),
  isFull: true,
})

/** Whether a refusal says nothing about the credentials, since the server refuses everybody for now. */
const isOutOfOrder = (message = '') => /busy|unavailable|maintenance|مشغول|صيانة/i.test(message)

/**
 * Signs in with all credentials. The data has a private token and the record of the wallet. An
 * accepting reply without a token or without the wallet's status counts as `unknown`.
 */
export async function Login({ lastOTP, pinCode, password, walletID }: Credentials) {
  const answer = await CrudService.Create(
    'ApplicationUser/Login',
    {
      verificationCode: EncryptData(lastOTP),
      pinCode: EncryptData(pinCode),
      password: EncryptData(password),
      walletID: EncryptData(walletID),
      loginLogs: await fillLoginLog(),
    },
    loginResult,
  )
  if (answer.outcome === 'refused' && isOutOfOrder(answer.message)) return unknown
  if (answer.outcome !== 'done') return answer
  const { token, rudazaLogin } = answer.data
  const isRefused = !!rudazaLogin && rudazaLogin.response < 1 && !isOutOfOrder(rudazaLogin.msg)
  return isRefused || (token && rudazaLogin?.data.walletStatus) ? answer : unknown
}

const checkedLogin = record({
  lastDailyLoginDate: optionalText,
  lastLoginDate: optionalText,
  fullName: optionalText,
})

/** Checks the password without signing in. The reply for a valid one may have no data. */
export async function CheckLogin({
  loginLogs,
  ...credentials
}: {
  walletID?: string
  password: string
  loginLogs: Partial<LoginLogs> | null
}) {
  const answer = await CrudService.Create(
    'ApplicationUser/CheckLoginV2',
    { ...encryptMembers(credentials), loginLogs },
    (data) => checkedLogin(data ?? {}),
  )
  return answer.outcome === 'refused' && isOutOfOrder(answer.message) ? unknown : answer
}

export const UpdateLastDailyLoginDate = (walletID?: string) =>
  CrudService.Create('ApplicationUser/UpdateLastDailyLoginDate', encryptMembers({ walletID }))

/** Sends a code by SMS if the identity is the holder's. `DateOfBirth` is "MM-DD-YYYY". */
export const ValidateForgotPassWithSendOTP = publicService(
  'VQ_ValidateForgotPassWithSendOTP',
  ['WalletId', 'DateOfBirth', 'NationalId', 'LanguageID'],
  nothing,
  { success: 'one' },
)

/** Sets a new password. The data has a new private token. */
export const ForgetPassword = changes(
  [],
  (form: { UserName: string; NewPassword: string; VerificationCode: string }) =>
    CrudService.Create('ApplicationUser/ForgetPassword', encryptMembers(form), newToken),
)

/**
 * Done if the wallet was registered in a shop and nobody has signed in to it yet; otherwise
 * refused.
 */
export const CheckShopsRegistration = (walletID?: string) =>
  CrudService.Create('Registrations/CheckShopsRegistration', encryptMembers({ walletID }))

export const RegisterShops = changes(
  [],
  (credentials: Record<'walletID' | 'verificationCode' | 'pinCode' | 'password', string>) =>
    CrudService.Create('Registrations/RegisterShops', encryptMembers(credentials)),
)

const registration = record({ requestId: optionalText, isSetPin: or(flag, true) })

const registrations = or(items(registration), [])

/** The wallet's registrations, oldest first. The server refuses the request for a wallet without any. */
export async function GetRegistration(walletID: string) {
  const answer = await CrudService.GetV2('Registrations/Get', registrations, {}, 0, 1000, walletID)
  return answer.outcome === 'refused' ? done([]) : answer
}

/** Marks the registration as having a PIN. */
export const UpdateIsSetPin = changes([], (requestId: string) =>
  innerAnswer(CrudService.Create('Registrations/UpdateIsSetPin', { requestId }, anything)),
)

type SmsTemplate = 'ActivateAccount' | 'MultiDeviceMssg' | 'RemoveMultiDeviceMssg'

const sendSMS = publicService('VQ_Send_SMS', [
  'WalletId',
  'TemplateName',
  'DynamicValues',
  'LanguageID',
])

/** Sends an SMS from one of the server's templates, in the current language. */
export const SendSMS = (WalletId: string, TemplateName: SmsTemplate, values?: object) =>
  sendSMS({ WalletId, TemplateName, DynamicValues: values ? JSON.stringify(values) : '' })

/** Tells the server the language of the holder. */
export const ChangeLanguage = () =>
  post('ApplicationUser/ChangeLanguage', { language: languageID() })

/** Resubmits the images of a registration, by their paths on the server. */
export const UpdateBasicWallImages = changes(
  [],
  privateService('VQUpdateBasicWallImages', 'TLN', [
    'COIMAGEPATH',
    'IDIMAGEBKPATH',
    'IDIMAGEPATH',
    'OTHERDOCIMGFRNTPATH?',
    'OTHERDOCIMGBKPATH?',
  ]),
)
