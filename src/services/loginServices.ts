import { device } from '../platform/device'
import { push } from '../platform/push'
import { UpdateUserPlayerId } from './accountUpdateServices'
import type { LoginLogs } from './core/bridge'
import { changes } from './core/changes'
import { privateService, publicService } from './core/defineService'
import { secureStorage } from './core/deviceStorage'
import { sealed } from './core/encryption'
import { languageID } from './core/languageID'
import { anything, flag, or, record, optionalText } from './core/read'
import { CrudService, innerAnswer, post } from './core/rest'
import { GetPrivateToken, type Credentials } from './core/tokens'
import { newToken } from './credentialServices'

/** This phone, as calls before a sign-in describe it. */
export const fillLoginLog = async (): Promise<LoginLogs> => ({
  // As it was looked up at the start: a sign-in waits for nobody outside.
  iPAddress: (await secureStorage.get('ip')) ?? '',
  deviceName: device.ownName,
  deviceId: await device.id(),
  isFull: true,
})

async function linkPush(walletID: string | null) {
  const playerID = await push.subscribe()
  await UpdateUserPlayerId({ userName: walletID ?? '', playerID: playerID ?? '' })
}

/** Has the server check all credentials. Done: it gives a private token with the wallet's record. */
export async function Login(credentials: Credentials) {
  const answer = await GetPrivateToken(credentials, await fillLoginLog())
  if (answer.outcome === 'done') linkPush(credentials.walletID).catch(() => {})
  return answer
}

const checkedLogin = record({
  lastDailyLoginDate: optionalText,
  lastLoginDate: optionalText,
  fullName: optionalText,
})

/** Asks whether the password is right. It does not sign the holder in. */
export const CheckLogin = ({
  loginLogs,
  ...credentials
}: {
  walletID?: string
  password: string
  loginLogs: Partial<LoginLogs> | null
}) =>
  CrudService.Create(
    'ApplicationUser/CheckLoginV2',
    { ...sealed(credentials), loginLogs },
    checkedLogin,
  )

export const UpdateLastDailyLoginDate = (walletID?: string) =>
  CrudService.Create('ApplicationUser/UpdateLastDailyLoginDate', sealed({ walletID }))

/** Sends a code when the identity is the holder's. `DateOfBirth` is "MM-DD-YYYY". */
export const ValidateForgotPassWithSendOTP = publicService('VQ_ValidateForgotPassWithSendOTP', [
  'WalletId',
  'DateOfBirth',
  'NationalId',
  'LanguageID',
])

/** Gives the private token that goes with the new password. */
export const ForgetPassword = changes(
  [],
  (form: { UserName: string; NewPassword: string; VerificationCode: string }) =>
    CrudService.Create('ApplicationUser/ForgetPassword', sealed(form), newToken),
)

/** Done for a wallet that a shop opened and that was never signed in to; refused for any other. */
export const CheckShopsRegistration = (walletID?: string) =>
  CrudService.Create('Registrations/CheckShopsRegistration', sealed({ walletID }))

export const RegisterShops = changes(
  [],
  (credentials: Record<'walletID' | 'verificationCode' | 'pinCode' | 'password', string>) =>
    CrudService.Create('Registrations/RegisterShops', sealed(credentials)),
)

const registration = record({ requestId: optionalText, isSetPin: or(flag, true) })

/** The wallet's registrations, oldest first. */
export const GetRegistration = (walletID: string) =>
  CrudService.Get('Registrations', registration, {}, 0, 1000, walletID)

/** The wallet has a PIN from now on. */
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

/** Has the server send one of its messages in the client's language. */
export const SendSMS = (WalletId: string, TemplateName: SmsTemplate, values?: object) =>
  sendSMS({ WalletId, TemplateName, DynamicValues: values ? JSON.stringify(values) : '' })

/** Tells the server which language the holder reads. */
export const ChangeLanguage = () =>
  post('ApplicationUser/ChangeLanguage', { language: languageID() })

/** Sends the images of a registration again, by their paths on the server. */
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
