import type { OpenRoutes } from '../navigation/routes'
import type { Answer } from '../services/core/answer'
import type { LoginResult, WalletLoginInfo } from '../services/core/loginResult'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { RejectReasons } from '../store/RejectReasons'

/** A login result that has the wallet platform's record. */
export type SignIn = LoginResult & { rudazaLogin: WalletLoginInfo }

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
  | 'unchanged'

type SessionEvent =
  | {
      type: 'wanted'
      isLoggedIn: boolean
      hasToken: boolean
      /** The holder has typed credentials that the server has not checked yet. */
      hasNewCredentials: boolean
    }
  | { type: 'renewed'; answer: Answer<LoginResult>; hasWalletID: boolean; isRenew: boolean }
  | { type: 'answered'; answer: Answer<LoginResult>; isAccountInactive: boolean; isRenew: boolean }

export type SessionEffect =
  /** Stores what the server says of the holder. */
  | { type: 'fill'; login: SignIn }
  | { type: 'open' | 'push'; route: keyof OpenRoutes }
  | { type: 'refusal'; message: string }
  | { type: 'noAnswer' | 'wrongCode' | 'welcomeBack' | 'prove' | 'logOut' }

type Step = [next: SessionState, ...effects: SessionEffect[]]

const open = (route: keyof OpenRoutes) => ({ type: 'open', route }) as const

/** False while the server reviews the wallet or waits for documents. */
export const isActive = (profile: string) =>
  !/underreview|tempbasic|pendingcomp/.test(profile.toLowerCase())

const rejectedScreens: Record<string, SessionEffect> = {
  [RejectReasons.InValidCustomerInfo]: open('RejectedWrongInformation'),
  [RejectReasons.InValidIDImage]: { type: 'push', route: 'RejectedDocumentImages' },
  [RejectReasons.InValidSelfieImages]: open('RejectedConfirmLivenessCheck'),
  [RejectReasons.InValidImages]: open('RejectedDocumentImages'),
  [RejectReasons.InValidAdditionalImage]: open('RejectAdditionalImage'),
}

/**
 * The screen that opens after a sign-in. A renewal opens none, unless the registration has to be
 * corrected.
 */
function screenAfterSignIn({ rudazaLogin, coreLogin }: SignIn, isRenew: boolean): SessionEffect[] {
  const { basicWallet, profile } = rudazaLogin.data
  const { isBasicRejected, rejectReason = '' } = basicWallet?.rejectObj ?? {}
  const correction = isBasicRejected && rejectedScreens[rejectReason]
  if (correction && !isActive(profile)) return [correction]
  if (isRenew) return []
  return [open(coreLogin.isUpdateTermConfirmed ? 'HomeScreen' : 'UpdateOnTerm')]
}

const notices = {
  [UserStatus.blocked]: 'BlockWallet',
  [UserStatus.suspended]: 'SuspendedWallet',
  [UserStatus.freezed]: 'FreezedWallet',
  [UserStatus.underReview]: 'WallerUnderReview',
} as const

/** Decides whether the holder is signed in, after a full sign-in and after a renewal. */
function admit({ rudazaLogin, ...rest }: LoginResult, isRenew: boolean): Step {
  const status = getWalletStatus(rudazaLogin)
  if (!rudazaLogin || status === UserStatus.error) return ['unchanged', { type: 'wrongCode' }]
  if (status !== UserStatus.normal) return ['barred', open(notices[status])]
  if (rudazaLogin.response < 1) return ['unchanged', { type: 'refusal', message: rudazaLogin.msg }]
  const login = { ...rest, rudazaLogin }
  return ['signedIn', { type: 'fill', login }, ...screenAfterSignIn(login, isRenew)]
}

const logOut: Step = ['signedOut', { type: 'logOut' }]

function afterRenewal(answer: Answer<LoginResult>, hasWalletID: boolean, isRenew: boolean): Step {
  if (answer.outcome === 'unknown') return ['unchanged', { type: 'noAnswer' }]
  // A code can only be sent to a number that is known.
  const prove: Step = hasWalletID ? ['proving', { type: 'prove' }] : logOut
  if (answer.outcome === 'done')
    return answer.data.rudazaLogin ? admit(answer.data, isRenew) : prove
  const { message } = answer
  if (/no wallet available|wrong rudaza wallet number|invalid/i.test(message)) return logOut
  return /close the app/i.test(message) ? prove : ['unchanged', { type: 'refusal', message }]
}

/** The state machine of the session: returns the next state and the effects of an event. */
export function nextStep(state: SessionState, event: SessionEvent): Step {
  if (state === 'idle' && event.type === 'wanted') {
    const { isLoggedIn, hasToken, hasNewCredentials } = event
    return [isLoggedIn && hasToken && !hasNewCredentials ? 'renewing' : 'signingIn']
  }
  if (state === 'renewing' && event.type === 'renewed')
    return afterRenewal(event.answer, event.hasWalletID, event.isRenew)
  if (state === 'signingIn' && event.type === 'answered') {
    const { answer, isAccountInactive, isRenew } = event
    if (answer.outcome === 'unknown') return ['unchanged', { type: 'noAnswer' }]
    if (answer.outcome === 'refused') return ['unchanged', { type: 'wrongCode' }]
    const step = admit(answer.data, isRenew)
    if (step[0] === 'signedIn' && isAccountInactive) step.push({ type: 'welcomeBack' })
    return step
  }
  return [state]
}
