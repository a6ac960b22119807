import { device } from '../../platform/device'
import { done, unknown, type Answer } from './answer'
import { answerOf } from './answerOf'
import type { LoginLogs } from './bridge'
import { shows } from './changes'
import { getSecureWalletID, setPrivateToken, setPublicToken } from './deviceStorage'
import { EncryptData } from './encryption'
import { httpClient } from './httpClient'
import { loginResult, type LoginResult } from './loginResult'
import { nonEmptyText, record } from './read'
import { CrudService, post } from './rest'

const publicToken = record({ data: nonEmptyText })

/**
 * Gets the phone's own token, which every request carries until a holder signs in. Any reply with a
 * token is done, whatever its `succeeded` says.
 */
export const GetPublicToken = () =>
  answerOf(async () => {
    const request = { deviceID: EncryptData(await device.id()), timeout: '' }
    const reply = await httpClient.post('ApplicationUser/GetPublicToken', request)
    const { data } = publicToken(reply)
    await setPublicToken(data)
    return done(data)
  })

export type Credentials = {
  lastOTP: string | null
  pinCode: string | null
  password: string | null
  walletID: string | null
}

/**
 * Signs in with all credentials. An accepting reply without a token or without the wallet's status
 * counts as `unknown`.
 */
export async function GetPrivateToken(credentials: Credentials, loginLogs: LoginLogs) {
  const answer = await CrudService.Create(
    'ApplicationUser/Login',
    {
      verificationCode: EncryptData(credentials.lastOTP),
      pinCode: EncryptData(credentials.pinCode),
      password: EncryptData(credentials.password),
      walletID: EncryptData(credentials.walletID),
      loginLogs,
    },
    loginResult,
  )
  if (answer.outcome !== 'done') return answer
  const { token, rudazaLogin } = answer.data
  const isRefused = !!rudazaLogin && rudazaLogin.response < 1
  return isRefused || (token && rudazaLogin?.data.walletStatus) ? answer : unknown
}

async function renew(): Promise<Answer<LoginResult>> {
  const walletID = await getSecureWalletID()
  const answer = await post('ApplicationUser/RenewToken', {}, loginResult)
  if (answer.outcome !== 'done') return answer
  // The holder may have signed out meanwhile: storing the token would sign the phone in again.
  const isKept =
    (await getSecureWalletID()) === walletID && (await setPrivateToken(answer.data.token))
  return isKept ? answer : unknown
}

let renewal: ReturnType<typeof renew> | null = null

/**
 * Renews the token and returns the holder's current record. Callers at the same time share one
 * request.
 */
export const RenewToken = shows(
  ['walletRecord'],
  () =>
    (renewal ??= renew().finally(() => {
      renewal = null
    })),
)

/** Holds a confirmed change of the holder's profile. */
export const holdProfile = (changed: Partial<LoginResult['coreLogin']>) =>
  RenewToken.hold((login) => ({ ...login, coreLogin: { ...login.coreLogin, ...changed } }))

/** Holds whether the wallet takes part in CliQ. */
export const holdCliq = (isMember: boolean) =>
  RenewToken.hold((login) => {
    const { rudazaLogin } = login
    const cliqServiceInfo = rudazaLogin?.data.cliqServiceInfo
    if (!cliqServiceInfo) return login
    const own = { isCliqRegistered: String(isMember), isCliqTCApproved: String(isMember) }
    const data = { ...rudazaLogin.data, cliqServiceInfo: { ...cliqServiceInfo, ...own } }
    return { ...login, rudazaLogin: { ...rudazaLogin, data } }
  })
