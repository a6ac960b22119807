import { StackActions } from '@react-navigation/core'
import { t } from '../i18n'
import { navigate, navigationRef, resetTo } from '../navigation/navigationRef'
import type { OpenRoutes } from '../navigation/routes'
import { otherPages } from '../platform/otherPages'
import { dataOf, done, refused } from '../services/core/answer'
import {
  getPrivateToken,
  restartBackgroundTimer,
  setPrivateToken,
} from '../services/core/deviceStorage'
import {
  GetPublicToken,
  RenewToken,
  UNKNOWN_TOKEN,
  type Credentials,
} from '../services/core/tokens'
import { Login, SendSMS } from '../services/loginServices'
import { linkPush } from '../services/pushLink'
import type { Say } from '../shared/components/popups/MessageProvider'
import { noAnswer } from '../shared/messages'
import { fillUserSettings } from '../store/accountSlices'
import { fetchCreditCardRequestInfo } from '../store/cardSlices'
import { fillLoginDataForm } from '../store/flowForms'
import { forgetHolder } from '../store/slices'
import { holderNow, persistor, store } from '../store/store'
import { noCredentials, storeCredentials, storedCredentials } from './credentials'
import { endedSessions, logOut } from './logOut'
import { nextStep, type SessionEffect, type SignIn } from './nextStep'
import { settingsOf } from './settingsOf'
import { findValid, forgetRefused } from './validCredentials'

export type LogInOptions = {
  /**
   * Credentials that the holder has just typed. They cause a full sign-in, also for a signed-in
   * holder, in which the stored ones stand in for the others. All are stored once the server has
   * accepted them.
   */
  credentials?: Partial<Credentials>
  /** The wallet is being reactivated, and its holder will be told so. */
  isAccountInactive?: boolean
  /**
   * Only renews the holder's settings and stays on the current screen, unless the wallet may no
   * longer be used.
   */
  isRenew?: boolean
  /** Aborted when the holder cancels the sign-in: a later answer is ignored. */
  signal?: AbortSignal
  /** Called when the server has answered. Other requests can use the new session then. */
  onAnswer?: () => void
  /** Called instead of showing the message that no answer came. */
  onLost?: () => void
}

const isComplete = (given: Partial<Credentials> = {}) =>
  Object.keys(noCredentials).every((name) => given[name as keyof Credentials])

/**
 * Signs a holder in: renews the token of a signed-in holder, otherwise sends all credentials. Opens
 * the screen that follows and shows errors itself. Returns the server's record of a holder who is
 * signed in.
 */
export async function logIn(
  tell: Say,
  {
    credentials: typed,
    isAccountInactive = false,
    isRenew = false,
    signal,
    onAnswer,
    onLost,
  }: LogInOptions = {},
): Promise<SignIn | undefined> {
  const session = endedSessions.count
  // Stored ones that aren't needed aren't read: a phone that can't decrypt them refuses to.
  const stored = isComplete(typed) ? noCredentials : await storedCredentials()
  const known = { ...stored, ...typed }
  // A renewal also runs in the background, such as after a payment: it does not show that the
  // holder is present.
  if (!isRenew) await restartBackgroundTimer()

  const [planned] = nextStep('idle', {
    type: 'wanted',
    isLoggedIn: holderNow().isLoggedIn === true,
    // Without the last code nobody could check a PIN until the next full sign-in, so that is due now.
    hasToken: !!known.lastOTP && !!(await getPrivateToken()),
    hasNewCredentials: !!typed,
  })
  const isOver = () => session !== endedSessions.count || signal?.aborted
  const renewal = planned === 'renewing' ? await RenewToken() : undefined
  if (isOver()) return
  // A token that the server no longer knows is replaced by a full sign-in.
  const isFull = !renewal || (renewal.outcome === 'refused' && renewal.code === UNKNOWN_TOKEN)
  const password = isFull && !typed?.password ? await findValid('password') : done(known.password)
  if (isOver()) return
  const credentials = { ...known, password: dataOf(password) ?? null }
  const signIn = () => {
    if (password.outcome === 'unknown') return password
    // The server counts a sign-in with a missing credential as one with a wrong credential.
    return isComplete(credentials) ? Login(credentials) : refused()
  }
  const answer = isFull ? await signIn() : renewal
  if (isOver()) return

  const hasWalletID = !!credentials.walletID
  const [, ...effects] = nextStep(
    isFull ? 'signingIn' : 'renewing',
    isFull
      ? { type: 'answered', answer, isAccountInactive, isRenew }
      : { type: 'renewed', answer, hasWalletID, isRenew },
  )
  const attempt = { tell, credentials, typed, isFull, isRenew, onLost }
  const fill = effects.find((effect) => effect.type === 'fill')
  if (fill) await perform(fill, attempt)
  onAnswer?.()
  for (const effect of effects) if (effect !== fill) await perform(effect, attempt)
  return fill?.login
}

/**
 * Whether a route is open. A holder who leaves the client to read a code from an SMS comes back
 * through the lock, which asks for the same verification again. The open one must continue, since
 * the code was sent for it.
 */
const isRouteOpen = (name: keyof OpenRoutes) =>
  !!navigationRef.getRootState()?.routes.some((route) => route.name === name)

type Attempt = {
  tell: Say
  credentials: Credentials
  /** Stored credentials, which may be outdated, stand in for all others. */
  typed?: Partial<Credentials>
  isFull: boolean
  isRenew: boolean
  onLost?: () => void
}

async function perform(effect: SessionEffect, attempt: Attempt) {
  const { tell, credentials, typed } = attempt
  // A page that an earlier renewal has opened stays as it is, with what was entered there.
  if (attempt.isRenew && 'route' in effect && isRouteOpen(effect.route)) return
  switch (effect.type) {
    case 'fill':
      if (effect.isFull) {
        await storeCredentials(credentials)
        await setPrivateToken(effect.login.token)
      }
      return fillUserLoginData(effect.login, credentials.walletID ?? '', effect.isFull)
    case 'open':
      if (effect.route !== 'BlockWallet') return navigate(effect.route as 'HomeScreen')
      if (attempt.isRenew && isRouteOpen('SetPinFlowShared')) return
      return navigate(effect.route, { onUnBlockPress: () => unblock(attempt) })
    case 'push':
      return navigationRef.dispatch(StackActions.push(effect.route))
    case 'refusal':
      return tell({ icon: 'error', title: t('General.PleaseTryAgain'), text: effect.message })
    case 'noAnswer':
      return attempt.onLost ? attempt.onLost() : tell(noAnswer())
    case 'wrongCode':
      // The stored password was changed on another phone.
      if (attempt.isFull && !credentials.password) return endSession()
      if (attempt.isFull && !(typed?.pinCode && credentials.lastOTP)) {
        // Incomplete credentials weren't sent, so the server has refused none of them.
        if (isComplete(credentials)) await forgetRefused('pinCode', credentials.pinCode!)
        return void refreshOTPAndPinCode(attempt)
      }
      return tell({ icon: 'error', title: t('Login.WrongCode'), text: t('Login.CorrectCode') })
    case 'welcomeBack':
      void SendSMS(credentials.walletID ?? '', 'ActivateAccount')
      return tell({
        icon: 'success',
        title: t('General.Success'),
        text: t('Login.CustomerAccountActivation'),
      })
    case 'prove':
      return void refreshOTPAndPinCode(attempt)
    case 'logOut':
      return endSession()
  }
}

const endSession = () => logOut(t('Errors.InvalidVozaTokenValue'))

function fillUserLoginData(login: SignIn, walletID: string, isFull: boolean) {
  let known = holderNow()
  const settings = settingsOf(login, walletID)
  if (known.walletId && known.walletId !== settings.walletId) {
    // Another holder signs in without the last one having signed out.
    store.dispatch(forgetHolder())
    known = {}
  }
  store.dispatch(
    fillUserSettings({
      showBalance: true,
      IsResidence: '1',
      ...known,
      ...settings,
      // A holder who knows all credentials may use biometrics again.
      enableSmartLogin: isFull || known.enableSmartLogin,
    }),
  )
  // The secure store has the password and the code now, and nothing else needs them.
  if (isFull) store.dispatch(fillLoginDataForm({}))
  persistor.save()
  otherPages.tellHolder(settings.walletId)
  if (isFull) linkPush().catch(() => {})
  void store.dispatch(fetchCreditCardRequestInfo())
}

/** Unblocks a wallet after too many wrong PINs, by setting a new PIN. */
function unblock({ tell, credentials, typed }: Attempt) {
  navigate('SetPinFlowShared', {
    walletNumber: credentials.walletID ?? '',
    onSucceeded: async ({ newCode }) => {
      await logIn(tell, { credentials: { ...typed, pinCode: newCode } })
    },
  })
}

/** Asks the holder for a new SMS code and the PIN, and signs in with them. */
async function refreshOTPAndPinCode({ tell, credentials }: Attempt) {
  if (isRouteOpen('VerificationCodeShared')) return
  const session = endedSessions.count
  await GetPublicToken()
  if (session !== endedSessions.count) return
  // Reset the stack, so that Back does not lead into the client before the verification.
  resetTo('VerificationCodeShared', {
    walletID: credentials.walletID ?? '',
    onBackPressed: () => void logOut(),
    onSuccess: ({ OTP }) =>
      navigate('SetPinCodeShared', {
        onSuccess: ({ pinCode, signal }) =>
          logIn(tell, { credentials: { lastOTP: OTP, pinCode }, signal }),
      }),
  })
}
