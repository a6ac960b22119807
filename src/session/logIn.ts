import { StackActions } from '@react-navigation/core'
import { t } from '../i18n'
import { navigate, navigationRef, resetTo } from '../navigation/navigationRef'
import type { OpenRoutes } from '../navigation/routes'
import { otherPages } from '../platform/otherPages'
import {
  getPrivateToken,
  getSecurePassword,
  getSecureWalletID,
  PIN_TRIES,
  pinTries,
  restartBackgroundTimer,
  setPrivateToken,
} from '../services/core/deviceStorage'
import {
  GetPublicToken,
  RenewToken,
  UNKNOWN_TOKEN,
  type Credentials,
} from '../services/core/tokens'
import { SendSMS } from '../services/loginServices'
import { linkPush } from '../services/pushLink'
import type { Say } from '../shared/components/popups/MessageProvider'
import { noAnswer } from '../shared/messages'
import { fillUserSettings } from '../store/accountSlices'
import { fetchCreditCardRequestInfo } from '../store/cardSlices'
import { fillLoginDataForm } from '../store/flowForms'
import { forgetHolder } from '../store/slices'
import { holderNow, persistor, store } from '../store/store'
import { isComplete, storeCredentials, storedCredentials } from './credentials'
import { endedSessions, logOut } from './logOut'
import { afterRenewal, afterSignIn, type NextStep, type SignIn } from './nextStep'
import { settingsOf } from './settingsOf'
import { signInWith } from './signInWith'

export type LogInOptions = {
  /**
   * Credentials that the holder has just typed. They are sent together with the stored ones of the other names, also
   * for a holder who is signed in, and stored once the server has accepted them.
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
  // A renewal also runs in the background, such as after a payment: it does not show that the
  // holder is present.
  if (!isRenew) await restartBackgroundTimer()

  const canRenew =
    !typed &&
    holderNow().isLoggedIn === true &&
    // A refused credential was deleted. Its holder has to prove it, also after closing the client instead.
    isComplete(await storedCredentials()) &&
    !!(await getPrivateToken())
  const isOver = () => session !== endedSessions.count || signal?.aborted
  const renewal = canRenew ? await RenewToken() : undefined
  if (isOver()) return
  // A token that the server no longer knows is replaced by a full sign-in.
  const isFull = !renewal || (renewal.outcome === 'refused' && renewal.code === UNKNOWN_TOKEN)
  const answer = isFull ? await signInWith(typed) : renewal
  if (isOver()) return

  const walletID = typed?.walletID ?? (await getSecureWalletID()) ?? ''
  const { login, next } = (isFull ? afterSignIn : afterRenewal)(answer, isRenew)
  if (login) {
    await storeCredentials(typed ?? {})
    if (isFull) await setPrivateToken(login.token)
    fillUserLoginData(login, walletID, !!typed?.pinCode)
  }
  onAnswer?.()
  if (next) await openNext(next, { tell, walletID, typed, isFull, isRenew, onLost })
  if (login && isAccountInactive) confirmReactivation(tell, walletID)
  return login
}

/**
 * Whether a route is open. A holder who leaves the client to read a code from an SMS comes back through the lock, which
 * asks for the same verification again. The open page must stay, since the code was sent for it.
 */
const isRouteOpen = (name: keyof OpenRoutes) =>
  !!navigationRef.getRootState()?.routes.some((route) => route.name === name)

type Attempt = {
  tell: Say
  walletID: string
  /** The other credentials were stored ones, which may be outdated. */
  typed?: Partial<Credentials>
  isFull: boolean
  isRenew: boolean
  onLost?: () => void
}

async function openNext(next: NextStep, attempt: Attempt) {
  const { tell, walletID, typed } = attempt
  // A page that an earlier renewal has opened stays as it is, with what was entered there.
  if (attempt.isRenew && 'route' in next && isRouteOpen(next.route)) return
  switch (next.type) {
    case 'open':
      if (next.route !== 'BlockWallet') return navigate(next.route as 'HomeScreen')
      if (attempt.isRenew && isRouteOpen('SetPinFlowShared')) return
      return navigate(next.route, { onUnBlockPress: () => unblock(attempt) })
    case 'push':
      return navigationRef.dispatch(StackActions.push(next.route))
    case 'refusal':
      return tell({ icon: 'error', title: t('General.PleaseTryAgain'), text: next.message })
    case 'noAnswer':
      return attempt.onLost ? attempt.onLost() : tell(noAnswer())
    case 'wrongCode':
      if (attempt.isFull && !isComplete(typed)) {
        // `signInWith` has deleted the stored password or PIN that was refused.
        const reason = t('Login.NoLongerValid')
        if (!(await getSecurePassword())) return logOut(reason)
        if (!typed?.pinCode || !typed.lastOTP) return refreshOTPAndPinCode(walletID, reason)
        // Counted like all wrong PINs, or somebody with the unlocked phone could try more of them here.
        if ((await pinTries.count()) >= PIN_TRIES) return logOut(t('General.Errors.NoTries'))
      }
      return tell({ icon: 'error', title: t('Login.WrongCode'), text: t('Login.CorrectCode') })
    case 'prove':
      // A code can only be sent to a number that is known.
      if (walletID) return refreshOTPAndPinCode(walletID)
      return logOut(t('Errors.InvalidVozaTokenValue'))
    case 'logOut':
      return logOut(t('Errors.InvalidVozaTokenValue'))
  }
}

function confirmReactivation(tell: Say, walletID: string) {
  void SendSMS(walletID, 'ActivateAccount')
  tell({
    icon: 'success',
    title: t('General.Success'),
    text: t('Login.CustomerAccountActivation'),
  })
}

function fillUserLoginData(login: SignIn, walletID: string, isProven: boolean) {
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
      // A holder who knows the PIN may use biometrics again.
      enableSmartLogin: isProven || known.enableSmartLogin,
    }),
  )
  // The form has the password and the SMS code, which now are in the secure store.
  if (isProven) store.dispatch(fillLoginDataForm({}))
  persistor.save()
  otherPages.tellHolder(settings.walletId)
  if (isProven) linkPush().catch(() => {})
  void store.dispatch(fetchCreditCardRequestInfo())
}

/** Unblocks a wallet after too many wrong PINs, by setting a new PIN. */
function unblock({ tell, walletID, typed }: Attempt) {
  navigate('SetPinFlowShared', {
    walletNumber: walletID,
    onSucceeded: async ({ newCode }) => {
      await logIn(tell, { credentials: { ...typed, pinCode: newCode } })
    },
  })
}

/** Asks the holder for a new SMS code and the PIN, and signs in with them. `reason` tells why. */
async function refreshOTPAndPinCode(walletID: string, reason?: string) {
  if (isRouteOpen('VerificationCodeShared')) return
  const session = endedSessions.count
  await GetPublicToken()
  if (session !== endedSessions.count) return
  // Reset the stack, so that Back does not lead into the client before the verification.
  resetTo('VerificationCodeShared', {
    walletID,
    reason,
    onBackPressed: () => void logOut(),
    onSuccess: ({ OTP }) =>
      navigate('SetPinCodeShared', {
        onSuccess: ({ pinCode, signal, say }) =>
          logIn(say, { credentials: { lastOTP: OTP, pinCode }, signal }),
      }),
  })
}
