import { device } from '../platform/device'
import { fillUserSettings, type UserSettings } from '../store/accountSlices'
import type { FavoriteRecord } from './favouriteRecord'
import type { AppDispatch } from '../store/store'
import type { LoginLogs } from './bridge'
import { getSecureWalletID, setPrivateToken, setPublicToken } from './core/deviceStorage'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'

export type WalletStatus = {
  id: string | number
  stopAppFlag: string | boolean
  message: string
  walletAccountId?: string
}

/** The wallet platform's answer to a login. */
export type WalletLoginInfo = {
  response: number
  msg: string
  data: {
    nationalID: string
    fullNameAr: string
    fullNameEn: string
    /** The wallet's profile, such as "Basic Wallet" or "TempBasic". */
    profile: string
    walletStatus: WalletStatus
    rudazaUserTokenEntity: { userTokeField: string; mSISDNField: string }
    basicWallet: {
      basicWallActiveDate: string
      rejectObj: { isBasicRejected: boolean | string; rejectReason: string }
    }
    cliqServiceInfo: {
      notificationShowType: string
      isCliqRegistered: string
      isCliqTCApproved: string
      isLinked: string
      isFirstCliqRegistered: boolean | string
    }
    age: string
    nationality: string
    balance: string | number
  } & UpgradeInfo
} & Partial<UpgradeInfo>

type UpgradeInfo = {
  availableUpgrade: string
  isUpgrade: string
  upgradeStatus: string
  profileLevel: string
}

/** The holder's profile on the client's own server. */
export type CoreLoginInfo = {
  fullName: string
  email: string
  mainImage: string
  firstNameEn: string
  secNameEn: string
  theridNameEn: string
  lastNameEn: string
  lastLogin: string
  isUpdateTermConfirmed: boolean
  isSlience: boolean
  isAllowToSend: boolean
}

export type LoginResult = {
  token: string
  rudazaLogin: WalletLoginInfo
  coreLogin: CoreLoginInfo
  userData?: {
    token?: string
    mainImage?: string
    email?: string
    fullName?: string
    favorite?: FavoriteRecord[]
  }
}

/** The phone's own token, which every request carries until a holder signs in. */
export async function GetPublicToken() {
  const reply = await httpClient.post<RestEnvelope<string | null>>(
    'ApplicationUser/GetPublicToken',
    { deviceID: EncryptData(await device.id()), timeout: '' },
  )
  await setPublicToken(reply.data)
  return reply
}

/** A token that comes after its holder has left must not sign the phone in again. */
const keepTokenOf = async (walletID: string | null, token: string) =>
  (await getSecureWalletID()) === walletID && (await setPrivateToken(token))

export type Credentials = {
  lastOTP: string | null
  pinCode: string | null
  password: string | null
  walletID: string | null
}

/**
 * Signs the holder in. Null is the server's refusal; a rejection means that nobody knows: no answer,
 * an answer without the wallet's status, or a token that could not be kept.
 */
export async function GetPrivateToken(credentials: Credentials, loginLogs: LoginLogs) {
  const reply = await httpClient.post<RestEnvelope<LoginResult>>('ApplicationUser/Login', {
    requestObj: {
      verificationCode: EncryptData(credentials.lastOTP),
      pinCode: EncryptData(credentials.pinCode),
      password: EncryptData(credentials.password),
      walletID: EncryptData(credentials.walletID),
      loginLogs,
    },
  })
  if (!reply.succeeded) return null
  if (!reply.data.rudazaLogin.data.walletStatus) throw new Error('Login without a wallet status')
  if (!(await keepTokenOf(credentials.walletID, reply.data.token)))
    throw new Error('The token could not be kept')
  return reply.data
}

async function renew() {
  try {
    const walletID = await getSecureWalletID()
    const reply = await httpClient.post<RestEnvelope<LoginResult>>('ApplicationUser/RenewToken', {})
    if (reply.succeeded && !(await keepTokenOf(walletID, reply.data.token))) return null
    return reply
  } catch {
    return null
  }
}

let renewal: ReturnType<typeof renew> | null = null

/**
 * A new token and the holder's current record, or null when none came. A refusal is in `msg`. Whoever
 * needs a new token at the same time shares it.
 */
export const RenewTokenUserData = () =>
  (renewal ??= renew().finally(() => {
    renewal = null
  }))

/** A new private token alone, or null on any failure. */
export async function RenewToken() {
  const reply = await RenewTokenUserData()
  return reply?.succeeded ? reply.data.token : null
}

/** Renews the token and, in the settings, what a change on the server's side may have touched. */
export async function RenewTokenWithUserData(dispatch: AppDispatch, settings: UserSettings) {
  const reply = await RenewTokenUserData()
  if (!reply?.succeeded) return null
  const { userData, rudazaLogin } = reply.data
  await dispatch(
    fillUserSettings({
      ...settings,
      userLanguage: '1',
      isLoggedIn: true,
      mainImage: userData?.mainImage ?? '',
      email: userData?.email ?? '',
      fullName: userData?.fullName ?? '',
      favoriteList: userData?.favorite ?? [],
      AvailableUpgrade: rudazaLogin?.availableUpgrade ?? '',
      IsUpgrade: rudazaLogin?.isUpgrade ?? '',
      UpgradeStatus: rudazaLogin?.upgradeStatus ?? '',
      ProfileLevel: rudazaLogin?.profileLevel ?? '',
    }),
  )
  return userData
}
