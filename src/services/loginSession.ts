import { CommonActions, StackActions } from '@react-navigation/core'
import { t } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import type { Navigation, OpenRoutes } from '../navigation/routes'
import { otherPages } from '../platform/otherPages'
import { push } from '../platform/push'
import type { PopupMessage } from '../shared/components/MessageProvider'
import { messageOf } from '../shared/messages'
import { fillUserSettings, type UserSettings } from '../store/accountSlices'
import { fetchCreditCardRequestInfo } from '../store/cardSlices'
import { fillLoginDataForm } from '../store/flowForms'
import { forgetHolder } from '../store/slices'
import { persistor, store, type AppDispatch } from '../store/store'
import { UpdateUserPlayerId } from './accountUpdateServices'
import {
  getPrivateToken,
  getSecureLastOTP,
  getSecurePassword,
  getSecurePinCode,
  getSecureWalletID,
  secureStorage,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
  setStorageLastInactive,
} from './core/deviceStorage'
import { Login, SendSMS } from './loginServices'
import { nextStep, settingsOf, type SessionEffect, type SignIn } from './session'
import { GetPublicToken, RenewTokenUserData } from './tokens'

/** Any screen's navigation, or `navigationRef`. */
export type SessionNavigation = Pick<Navigation, 'dispatch'>

type LogInResult = {
  /** The holder is in. */
  success: boolean
  /** A refusal that nobody has told the holder of. */
  msg?: string
  /** What the server knows of the holder, after a full sign-in only. */
  data?: SignIn
}

type Caller = {
  dispatch: AppDispatch
  navigation: SessionNavigation
  setBusy: (isBusy: boolean) => void
  userSettings: UserSettings
  setMessage: (message: PopupMessage) => void
  isRenew: boolean
}

const nothing = () => {}

/** Goes up with every logout: answers to what was asked before it belong to nobody any more. */
let logouts = 0

/**
 * Gets the holder of the stored credentials in: with a new token for whoever is signed in, else with
 * a full sign-in. It alone decides where that leads.
 */
export async function logIn(
  dispatch: AppDispatch,
  navigation: SessionNavigation,
  setBusy: Caller['setBusy'] = nothing,
  userSettings: UserSettings,
  setMessage: Caller['setMessage'] = nothing,
  /** Where the caller expects to go. */
  _nextRoute: 'HomeScreen' | '' = '',
  /** The wallet is being reactivated, and its holder will be told so. */
  isAccountInactive = false,
  /** Has the server check all credentials, also those of a holder who is signed in. */
  forceFullLogin = false,
  /** Renews the settings only: a holder who may stay in stays on the screen. */
  isRenew = false,
  /** Called when the server's answer is in. */
  onDone = nothing,
): Promise<LogInResult> {
  setBusy(true)
  const visit = logouts
  const password = await getSecurePassword()
  const pinCode = await getSecurePinCode()
  const lastOTP = await getSecureLastOTP()
  const walletID = await getSecureWalletID()
  await setStorageLastInactive()

  const [state] = nextStep('idle', {
    type: 'wanted',
    isLoggedIn: userSettings.isLoggedIn === true,
    hasToken: !!(await getPrivateToken()),
    isSameHolder: !walletID || !userSettings.walletId || walletID === userSettings.walletId,
    forceFullLogin,
  })
  const isFull = state === 'signingIn'
  const reply = isFull ? null : await RenewTokenUserData()
  const login = isFull ? await Login({ password, pinCode, lastOTP, walletID }) : null
  if (visit !== logouts) return { success: false }

  onDone()
  const [next, ...effects] = nextStep(
    state,
    isFull
      ? { type: 'answered', login, isAccountInactive, isRenew }
      : { type: 'renewed', reply, hasWalletID: !!walletID, isRenew },
  )
  const caller = { dispatch, navigation, setBusy, userSettings, setMessage, isRenew }
  for (const effect of effects) await perform(effect, caller, walletID ?? '')

  const success = next === 'signedIn'
  if (success) return { success, data: login ?? undefined }
  return { success, msg: effects.length ? undefined : (reply?.msg ?? login?.rudazaLogin.msg) }
}

const openScreen = <Name extends keyof OpenRoutes>(
  navigation: SessionNavigation,
  name: Name,
  params?: OpenRoutes[Name],
) => navigation.dispatch(CommonActions.navigate(name, params))

const pushScreen = <Name extends keyof OpenRoutes>(
  navigation: SessionNavigation,
  name: Name,
  params?: OpenRoutes[Name],
) => navigation.dispatch(StackActions.push(name, params))

/**
 * Whoever went to read a code comes back through the lock and is led to the same proof again: the one
 * that is under way must go on, with the code that was sent for it.
 */
const isOpen = (name: keyof OpenRoutes) =>
  !!navigationRef.getRootState()?.routes.some((route) => route.name === name)

async function perform(effect: SessionEffect, caller: Caller, walletID: string) {
  const { dispatch, navigation, setBusy, setMessage } = caller
  switch (effect.type) {
    case 'fill':
      return fillUserLoginData(dispatch, effect.login, walletID, effect.isFull)
    case 'open':
      if (effect.route !== 'BlockWallet') return openScreen(navigation, effect.route)
      if (caller.isRenew && isOpen('SetPinFlowShared')) return
      return openScreen(navigation, effect.route, {
        onUnBlockPress: () => unblock(caller, walletID),
      })
    case 'push':
      return pushScreen(navigation, effect.route)
    case 'wrongCode':
      setBusy(false)
      return setMessage(messageOf('error', t('Login.WrongCode'), t('Login.CorrectCode')))
    case 'welcomeBack':
      void SendSMS(walletID, 'ActivateAccount')
      return setMessage(
        messageOf('success', t('General.Success'), t('Login.CustomerAccountActivation')),
      )
    case 'prove':
      setBusy(false)
      void refreshOTPAndPinCode(caller, walletID)
      return
    case 'logOut':
      return logOut(dispatch, undefined, navigation, undefined, t('Errors.InvalidVozaTokenValue'))
  }
}

async function fillUserLoginData(
  dispatch: AppDispatch,
  login: SignIn,
  walletID: string,
  isFull: boolean,
) {
  // The store's own record: the caller's may have changed while the server was asked.
  const { userSettings, loginForm } = store.getState()
  let known = userSettings.UserSettings
  const settings = settingsOf(login, walletID)
  if (known.walletId && known.walletId !== settings.walletId) {
    // Somebody else signs in without the last holder having signed out.
    dispatch(forgetHolder())
    void dispatch(fillLoginDataForm(loginForm.LoginDataForm))
    known = {}
  }
  await dispatch(
    fillUserSettings({
      showBalance: true,
      ...known,
      ...settings,
      // Whoever knows all credentials may use biometrics again.
      enableSmartLogin: isFull || known.enableSmartLogin,
    }),
  )
  void dispatch(fetchCreditCardRequestInfo())
}

/** A new PIN opens a wallet that wrong ones have blocked. */
function unblock(caller: Caller, walletID: string) {
  openScreen(caller.navigation, 'SetPinFlowShared', {
    walletNumber: walletID,
    onSucceeded: async ({ newCode }: { newCode: string }) => {
      await setSecurePinCode(newCode)
      await logInAgain(caller, false)
    },
  })
}

/** Has the holder prove the number and the PIN again, and signs in with them. */
async function refreshOTPAndPinCode(caller: Caller, walletID: string) {
  if (isOpen('VerificationCodeShared')) return
  const visit = logouts
  await GetPublicToken().catch(nothing)
  if (visit !== logouts) return
  pushScreen(caller.navigation, 'VerificationCodeShared', {
    walletID,
    onSuccess: async ({ OTP }: { OTP: string }) => {
      await setSecureLastOTP(OTP)
      pushScreen(caller.navigation, 'SetPinCodeShared', {
        onSuccess: async ({ pinCode }: { pinCode: string }) => {
          await setSecurePinCode(pinCode)
          await logInAgain(caller, true)
        },
      })
    },
  })
}

const logInAgain = (
  { dispatch, navigation, setBusy, userSettings, setMessage }: Caller,
  forceFullLogin: boolean,
) => logIn(dispatch, navigation, setBusy, userSettings, setMessage, '', false, forceFullLogin)

/** Forgets the holder on this phone. No part that fails keeps the rest of the session alive. */
export async function resetLoginData(dispatch: AppDispatch, setBusy: Caller['setBusy'] = nothing) {
  logouts++
  setBusy(true)
  const userName = (await getSecureWalletID().catch(() => null)) ?? ''
  await Promise.allSettled([
    setSecurePassword(''),
    setSecureLastOTP(''),
    setSecurePinCode(''),
    setSecureWalletID(''),
  ])
  // From here on the wallet's messages go to its other phones only.
  UpdateUserPlayerId({ userName }).catch(nothing)
  push.leave().catch(nothing)
  await secureStorage.delete('privateToken').catch(nothing)
  dispatch(forgetHolder())
  persistor.save()
  otherPages.signOut()
  setBusy(false)
}

/**
 * Signs out and opens the entry of the wallet number, with nothing behind it. `before` runs first;
 * `notice` tells a holder who did not ask for it what happened.
 */
export function logOut(
  dispatch: AppDispatch,
  setBusy: Caller['setBusy'] | undefined,
  navigation: SessionNavigation,
  before = nothing,
  notice?: string,
) {
  before()
  const params = { screen: 'WalletNumber', params: { notice } }
  void resetLoginData(dispatch, setBusy).then(() =>
    navigation.dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: 'LoginStackScreen', params }] }),
    ),
  )
}
