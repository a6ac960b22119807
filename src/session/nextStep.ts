import type { OpenRoutes } from '../navigation/routes'
import type { Answer } from '../services/core/answer'
import type { LoginResult, WalletLoginInfo } from '../services/core/loginResult'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { RejectReasons } from '../store/RejectReasons'

/** A login result that has the wallet platform's record. */
export type SignIn = LoginResult & { rudazaLogin: WalletLoginInfo }

/** What follows the answer to a sign-in or a renewal. */
export type NextStep =
  | { type: 'open' | 'push'; route: keyof OpenRoutes }
  | { type: 'refusal'; message: string }
  /** `prove`: the holder has to prove the number and the PIN again. */
  | { type: 'noAnswer' | 'wrongCode' | 'prove' | 'logOut' }

/** `login` is the record of a holder who is signed in. */
type Outcome = { login?: SignIn; next?: NextStep }

const open = (route: keyof OpenRoutes) => ({ type: 'open', route }) as const

/** False while the server reviews the wallet or waits for documents. */
export const isActive = (profile: string) =>
  !/underreview|tempbasic|pendingcomp/.test(profile.toLowerCase())

const rejectedScreens: Record<string, NextStep> = {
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
function screenAfterSignIn(
  { rudazaLogin, coreLogin }: SignIn,
  isRenew: boolean,
): NextStep | undefined {
  const { basicWallet, profile } = rudazaLogin.data
  const { isBasicRejected, rejectReason = '' } = basicWallet?.rejectObj ?? {}
  const correction = isBasicRejected && rejectedScreens[rejectReason]
  if (correction && !isActive(profile)) return correction
  return isRenew ? undefined : open(coreLogin.isUpdateTermConfirmed ? 'HomeScreen' : 'UpdateOnTerm')
}

const notices = {
  [UserStatus.blocked]: 'BlockWallet',
  [UserStatus.suspended]: 'SuspendedWallet',
  [UserStatus.freezed]: 'FreezedWallet',
  [UserStatus.underReview]: 'WallerUnderReview',
} as const

/** Decides whether the holder is signed in. */
function admit({ rudazaLogin, ...rest }: LoginResult, isRenew: boolean): Outcome {
  const status = getWalletStatus(rudazaLogin)
  if (!rudazaLogin || status === UserStatus.error) return { next: { type: 'wrongCode' } }
  if (status !== UserStatus.normal) return { next: open(notices[status]) }
  if (rudazaLogin.response < 1) return { next: { type: 'refusal', message: rudazaLogin.msg } }
  const login = { ...rest, rudazaLogin }
  return { login, next: screenAfterSignIn(login, isRenew) }
}

/** After all credentials were sent. */
export function afterSignIn(answer: Answer<LoginResult>, isRenew: boolean): Outcome {
  if (answer.outcome === 'done') return admit(answer.data, isRenew)
  return { next: { type: answer.outcome === 'refused' ? 'wrongCode' : 'noAnswer' } }
}

/** After a signed-in holder has asked for a new token. */
export function afterRenewal(answer: Answer<LoginResult>, isRenew: boolean): Outcome {
  if (answer.outcome === 'unknown') return { next: { type: 'noAnswer' } }
  if (answer.outcome === 'done')
    return answer.data.rudazaLogin ? admit(answer.data, isRenew) : { next: { type: 'prove' } }
  const { message } = answer
  if (/no wallet available|wrong rudaza wallet number|invalid/i.test(message))
    return { next: { type: 'logOut' } }
  return { next: /close the app/i.test(message) ? { type: 'prove' } : { type: 'refusal', message } }
}
