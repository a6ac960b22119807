import type { OpenRoutes } from '../navigation/routes'
import type { UserSettings } from '../store/accountSlices'
import { RejectReasons } from '../store/RejectReasons'
import type { RestEnvelope } from './httpClient'
import type { CoreLoginInfo, LoginResult, WalletLoginInfo } from './tokens'
import { getWalletStatus, UserStatus } from './walletStatus'

export type SignIn = { rudazaLogin: WalletLoginInfo; coreLogin?: CoreLoginInfo }

type SessionState =
  | 'idle'
  /** The server is asked for a new token. */
  | 'renewing'
  /** The server is asked to accept all credentials. */
  | 'signingIn'
  | 'signedIn'
  | 'signedOut'
  /** The holder must prove the number and the PIN again. */
  | 'proving'
  /** The wallet may not be used, and a notice says why. */
  | 'barred'
  /** Nothing has changed. */
  | 'refused'

type SessionEvent =
  | {
      type: 'wanted'
      isLoggedIn: boolean
      hasToken: boolean
      /** The stored credentials are those of the holder who is signed in. */
      isSameHolder: boolean
      forceFullLogin: boolean
    }
  /** Null: no answer came. */
  | {
      type: 'renewed'
      reply: RestEnvelope<LoginResult> | null
      hasWalletID: boolean
      isRenew: boolean
    }
  /** Null: the server refused, or no answer came. */
  | { type: 'answered'; login: SignIn | null; isAccountInactive: boolean; isRenew: boolean }

export type SessionEffect =
  /** Keeps what the server says of the holder. */
  | { type: 'fill'; login: SignIn; isFull: boolean }
  | { type: 'open' | 'push'; route: keyof OpenRoutes }
  | { type: 'wrongCode' | 'welcomeBack' | 'prove' | 'logOut' }

type Step = [next: SessionState, ...effects: SessionEffect[]]

const open = (route: keyof OpenRoutes) => ({ type: 'open', route }) as const

/** Wallets that the server still reviews or wants papers for. */
const isActive = (profile?: string) =>
  !/underreview|tempbasic|pendingcomp/.test(String(profile).toLowerCase())

const rejectedScreens: Record<string, SessionEffect> = {
  [RejectReasons.InValidCustomerInfo]: open('RejectedWrongInformation'),
  [RejectReasons.InValidIDImage]: { type: 'push', route: 'RejectedDocumentImages' },
  [RejectReasons.InValidSelfieImages]: open('RejectedConfirmLivenessCheck'),
  [RejectReasons.InValidImages]: open('RejectedDocumentImages'),
  [RejectReasons.InValidAdditionalImage]: open('RejectAdditionalImage'),
}

/** Where a holder goes who is in; nowhere when only the settings were to be renewed. */
function placeOf({ rudazaLogin, coreLogin }: SignIn, isRenew: boolean): SessionEffect[] {
  const { basicWallet, profile } = rudazaLogin.data
  const { isBasicRejected, rejectReason } = basicWallet?.rejectObj ?? {}
  const correction = String(isBasicRejected) === 'true' && rejectedScreens[rejectReason ?? '']
  if (correction && !isActive(profile)) return [correction]
  if (isRenew) return []
  return [open(coreLogin?.isUpdateTermConfirmed ? 'HomeScreen' : 'UpdateOnTerm')]
}

const notices = {
  [UserStatus.blocked]: 'BlockWallet',
  [UserStatus.suspended]: 'SuspendedWallet',
  [UserStatus.freezed]: 'FreezedWallet',
  [UserStatus.underReview]: 'WallerUnderReview',
} as const

/** The only way in, whatever the server was asked. */
function admit(login: SignIn | null, isFull: boolean, isRenew: boolean): Step {
  const status = getWalletStatus(login?.rudazaLogin)
  if (!login || status === UserStatus.error) return ['refused', { type: 'wrongCode' }]
  if (status !== UserStatus.normal) return ['barred', open(notices[status])]
  if (!(login.rudazaLogin.response >= 1)) return ['refused']
  return ['signedIn', { type: 'fill', login, isFull }, ...placeOf(login, isRenew)]
}

const logOut: Step = ['signedOut', { type: 'logOut' }]

function afterRenewal(
  reply: RestEnvelope<LoginResult> | null,
  hasWalletID: boolean,
  isRenew: boolean,
): Step {
  // Without the wallet's number nobody can be sent a code.
  const prove: Step = hasWalletID ? ['proving', { type: 'prove' }] : logOut
  if (!reply) return logOut
  if (reply.succeeded) return reply.data?.rudazaLogin ? admit(reply.data, false, isRenew) : prove
  if (/no wallet available|wrong rudaza wallet number|invalid/i.test(reply.msg)) return logOut
  return /close the app/i.test(reply.msg) ? prove : ['refused']
}

/** The session: what happens, the state that follows, and what is to be done about it. */
export function nextStep(state: SessionState, event: SessionEvent): Step {
  if (state === 'idle' && event.type === 'wanted') {
    const { isLoggedIn, hasToken, isSameHolder, forceFullLogin } = event
    return [isLoggedIn && hasToken && isSameHolder && !forceFullLogin ? 'renewing' : 'signingIn']
  }
  if (state === 'renewing' && event.type === 'renewed')
    return afterRenewal(event.reply, event.hasWalletID, event.isRenew)
  if (state === 'signingIn' && event.type === 'answered') {
    const step = admit(event.login, true, event.isRenew)
    if (step[0] === 'signedIn' && event.isAccountInactive) step.push({ type: 'welcomeBack' })
    return step
  }
  // An answer to what nobody waits for any more.
  return [state]
}

/** What the client keeps of a sign-in. Everything else in the settings stays as it was. */
export function settingsOf(
  { rudazaLogin: { data }, coreLogin: core }: SignIn,
  walletID: string,
): UserSettings {
  const { cliqServiceInfo: cliq } = data
  return {
    NationalID: data.nationalID,
    FullNameAr: data.fullNameAr,
    FullNameEn: data.fullNameEn,
    Age: data.age,
    nationality: data.nationality,
    balance: data.balance,
    userLanguage: '1',
    walletId: walletID || data.rudazaUserTokenEntity?.mSISDNField || '',
    mainImage: core?.mainImage ?? '',
    email: core?.email ?? '',
    fullName: core?.fullName ?? '',
    firstNameEng: core?.firstNameEn,
    secondNameEng: core?.secNameEn,
    thirdNameEng: core?.theridNameEn,
    lastNameEng: core?.lastNameEn,
    lastLogin: core?.lastLogin,
    isUpdateTermConfirmed: core?.isUpdateTermConfirmed,
    isSlience: core?.isSlience,
    isAllowToSend: core?.isAllowToSend,
    isLoggedIn: true,
    loginAttemptCount: 0,
    IsActive: isActive(data.profile),
    Profile: data.profile,
    walletStatus: data.walletStatus,
    externalUserId: data.walletStatus?.walletAccountId ?? '',
    basicWallet: data.basicWallet,
    registrationDate: data.basicWallet?.basicWallActiveDate,
    notificationShowType: cliq?.notificationShowType,
    IsCliqRegistered: cliq?.isCliqRegistered ?? '',
    IsCliqTCApproved: cliq?.isCliqTCApproved ?? '',
    isLinked: cliq?.isLinked ?? '',
    IsFirstCliqRegistered: cliq?.isFirstCliqRegistered ?? '',
    AvailableUpgrade: data.availableUpgrade,
    IsUpgrade: data.isUpgrade,
    UpgradeStatus: data.upgradeStatus,
    ProfileLevel: data.profileLevel,
  }
}
