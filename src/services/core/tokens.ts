import { device } from '../../platform/device'
import { dataOf, unknown, type Answer } from './answer'
import type { LoginLogs } from './bridge'
import { getSecureWalletID, setPrivateToken, setPublicToken } from './deviceStorage'
import { EncryptData } from './encryption'
import { loginResult, type LoginResult } from './loginResult'
import { nonEmptyText } from './read'
import { CrudService, post } from './rest'

/** Gets the phone's own token, which every request carries until a holder signs in. */
export async function GetPublicToken() {
  const deviceID = EncryptData(await device.id())
  const answer = await post(
    'ApplicationUser/GetPublicToken',
    { deviceID, timeout: '' },
    nonEmptyText,
  )
  await setPublicToken(dataOf(answer))
  return answer
}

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
export const RenewToken = () =>
  (renewal ??= renew().finally(() => {
    renewal = null
  }))
