import { device } from '../platform/device'
import { push } from '../platform/push'
import { inTime } from '../utils/inTime'
import { UpdateUserPlayerId } from './accountUpdateServices'
import type { LoginLogs } from './bridge'
import { CrudService } from './CrudService'
import { privateService, publicService } from './defineService'
import { secureStorage } from './core/deviceStorage'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'
import { languageID } from './core/languageID'
import { keepPublicIP } from './publicAddress'
import { GetPrivateToken, type Credentials } from './tokens'

/** The address is looked up anew; a service that is slow to tell must not hold up a sign-in. */
async function publicIP() {
  await inTime(2000, keepPublicIP()).catch(() => {})
  return (await secureStorage.get('ip')) ?? ''
}

/** This phone, as calls before a sign-in describe it. */
export const fillLoginLog = async (): Promise<LoginLogs> => ({
  iPAddress: await publicIP(),
  deviceName: device.ownName,
  deviceId: await device.id(),
  isFull: true,
})

async function linkPush(walletID: string | null) {
  const playerID = await push.subscriptionId()
  await UpdateUserPlayerId({ userName: walletID ?? '', playerID: playerID ?? '' })
}

/** A new private token with the wallet's record, or null when none came for whatever reason. */
export async function Login(credentials: Credentials) {
  try {
    const login = await GetPrivateToken(credentials, await fillLoginLog())
    if (login) linkPush(credentials.walletID).catch(() => {})
    return login
  } catch {
    return null
  }
}

const sealed = (record: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(record).map(([name, text]) => [name, EncryptData(text ?? '')]))

const postSealed = <Data = unknown>(path: string, record: Record<string, string | undefined>) =>
  httpClient.post<RestEnvelope<Data>>(path, { requestObj: sealed(record) })

type CheckedLogin = { lastDailyLoginDate?: string; lastLoginDate?: string; fullName?: string }

/** Asks whether the password is right. Nobody is signed in by it. */
export const CheckLogin = ({
  loginLogs,
  ...credentials
}: {
  walletID?: string
  password: string
  loginLogs: Partial<LoginLogs> | null
}) =>
  httpClient.post<RestEnvelope<CheckedLogin | null>>('ApplicationUser/CheckLoginV2', {
    requestObj: { ...sealed(credentials), loginLogs },
  })

export const UpdateLastDailyLoginDate = (walletID?: string) =>
  postSealed('ApplicationUser/UpdateLastDailyLoginDate', { walletID })

/** Sends a code when the identity is the holder's. `DateOfBirth` is "MM-DD-YYYY". */
export const ValidateForgotPassWithSendOTP = publicService<{
  WalletId: string
  DateOfBirth: string
  NationalId: string
  LanguageID: string
}>('VQ_ValidateForgotPassWithSendOTP')

export const ForgetPassword = (form: {
  UserName: string
  NewPassword: string
  VerificationCode: string
}) => postSealed<{ token?: string } | null>('ApplicationUser/ForgetPassword', form)

/** Accepted for a wallet that a shop opened and nobody has signed in to. */
export const CheckShopsRegistration = (walletID?: string) =>
  postSealed('Registrations/CheckShopsRegistration', { walletID })

export const RegisterShops = (
  credentials: Partial<Record<'walletID' | 'verificationCode' | 'pinCode' | 'password', string>>,
): Promise<Partial<RestEnvelope> & { succeeded: boolean }> =>
  postSealed('Registrations/RegisterShops', {
    walletID: '',
    verificationCode: '',
    pinCode: '',
    password: '',
    ...credentials,
  }).catch(() => ({ succeeded: false }))

type Registration = { requestId?: string; isSetPin?: boolean }

/** The wallet's registrations, oldest first. */
export const GetRegistration = async (walletID: string) =>
  (await CrudService.Get<Registration>('Registrations', {}, 0, 1000, walletID)).data

/** The wallet has a PIN from now on. */
export const UpdateIsSetPin = async (requestId: string) => {
  const reply = await CrudService.Create<{ succeeded?: boolean } | null>(
    'Registrations/UpdateIsSetPin',
    { requestId },
  )
  return reply.data?.succeeded === true
}

type SmsTemplate = 'ActivateAccount' | 'MultiDeviceMssg' | 'RemoveMultiDeviceMssg'

const sendSMS = publicService<{
  WalletId: string
  TemplateName: SmsTemplate
  DynamicValues: string
  LanguageID: string
}>('VQ_Send_SMS')

/** Has the server send one of its messages in the client's language. Never rejects. */
export const SendSMS = (WalletId: string, TemplateName: SmsTemplate, values?: object) =>
  sendSMS({
    WalletId,
    TemplateName,
    DynamicValues: values ? JSON.stringify(values) : '',
    LanguageID: languageID(),
  }).catch(() => undefined)

/** Tells the server which language the holder reads. */
export const ChangeLanguage = () =>
  httpClient.post('ApplicationUser/ChangeLanguage', { language: languageID() }).then(() => {})

/** Sends the images of a registration again, by their paths on the server. */
export const UpdateBasicWallImages = privateService<{
  COIMAGEPATH: string
  IDIMAGEBKPATH: string
  IDIMAGEPATH: string
  OTHERDOCIMGFRNTPATH?: string
  OTHERDOCIMGBKPATH?: string
}>('VQUpdateBasicWallImages', 'TNL', { OTHERDOCIMGFRNTPATH: '', OTHERDOCIMGBKPATH: '' })
