import { isNumberProven, proveNumber, sendCode, spendCode } from '../codes'
import { isPasswordBlocked, isPasswordRight, isPinRight } from '../credentials'
import {
  bareEndpoint,
  defineArea,
  endpoint,
  envelope,
  listQuery,
  openService,
  refuse,
  reply,
  service,
} from '../define'
import { dinars } from '../money'
import { noWalletMessage } from '../../src/utils/noWalletMessage'
import { settings } from '../settings'
import { findWallet, type State, type Wallet } from '../state'
import { both } from '../texts'
import { inJordan } from '../times'
import { issueToken, readToken } from '../tokens'
import { loginResult } from './loginResult'

const wrongCode = both('The verification code is wrong.', 'رمز التحقق غير صحيح.')
const noWallet = both('There is no wallet for this number.', 'لا توجد محفظة لهذا الرقم.')
/** The client starts a registration when it reads exactly this text. */
const notRegistered = noWalletMessage(settings)
const noMatch = both(
  "These details don't match the wallet's registration.",
  'البيانات لا تطابق بيانات تسجيل المحفظة.',
)
const wrongLogin = both('The sign-in details are wrong.', 'بيانات الدخول غير صحيحة.')

/** Finds the wallet of a number, and refuses the call if there is none. */
const named = (state: State, number?: string) => findWallet(state, number) ?? refuse(noWallet)

/** Whether an ID number and a birth date are the holder's. `order` is that of the date's day and month. */
function isHolder(wallet: Wallet, id = '', birthDate = '', order: 'DMY' | 'MDY') {
  const [first, second, year] = birthDate.split(/[-/]/)
  const date = order === 'DMY' ? [year, second, first] : [year, first, second]
  const ids = [wallet.nationalId, wallet.documentNumber]
  return ids.includes(id) && date.join('-') === wallet.birthDate
}

function checkNewPassword(wallet: Wallet, password: string) {
  const isStrong = [/[a-z]/, /[A-Z]/, /\d/, /[^A-Za-z0-9\s]/, /.{8}/].every((rule) =>
    rule.test(password),
  )
  if (!isStrong) refuse(both('This password is too weak.', 'كلمة المرور ضعيفة.'))
  // The client recognises this text.
  if (password === wallet.password)
    refuse('The new Password should be different than the current password')
}

function setPassword(wallet: Wallet, password: string) {
  wallet.password = password
  wallet.wrongPasswords = 0
}

/** Sets a new PIN. This also unblocks a wallet that was blocked by wrong PINs. */
function setPin(wallet: Wallet, pin = '') {
  if (!/^\d{4}$/.test(pin)) refuse(both('A PIN has four digits.', 'الرقم السري من أربع خانات.'))
  wallet.pin = pin
  wallet.wrongPins = 0
  if (wallet.status === 'blocked') wallet.status = 'active'
}

/** Jordan's local time as ISO 8601 text without an offset. A phone elsewhere may read it as a time to come. */
const withoutOffset = (time: string) => inJordan(time).toISOString().slice(0, 19)

function noteVisit(wallet: Wallet) {
  wallet.lastLogin = wallet.lastDailyLogin = new Date().toISOString()
}

/** Whether a phone may sign in with a code. A code that has verified the number once stays valid for this. */
const isCodeGood = (state: State, number: string, code: string) =>
  isNumberProven(state, number, code) || proveNumber(state, number, code)

export default defineArea({
  public: {
    isValidRudazaNumber: openService('LanguageID MSISDN', ({ state, params }) => {
      const { barredFor } = findWallet(state, params.MSISDN) ?? refuse(notRegistered)
      if (barredFor) refuse(barredFor, -2)
    }),

    SendRudazaVerificationCode: openService('LanguageID MSISDN', (call) => {
      sendCode(call, 'number', call.params.MSISDN)
      // The code doesn't tell whether the SMS was sent.
      return reply({ Response: 0 })
    }),

    IsValidRudazaVerificationCode: openService(
      'LanguageID MSISDN VerificationCode',
      ({ state, params }) => {
        if (!proveNumber(state, params.MSISDN, params.VerificationCode)) refuse(wrongCode)
      },
      { success: 'one' },
    ),

    VQ_ValidateForgotPassWithSendOTP: openService(
      'WalletId DateOfBirth NationalId LanguageID',
      (call) => {
        const { WalletId, DateOfBirth, NationalId } = call.params
        const wallet = named(call.state, WalletId)
        if (!isHolder(wallet, NationalId, DateOfBirth, 'MDY')) refuse(noMatch)
        sendCode(call, 'number', wallet.number)
      },
      { success: 'one' },
    ),

    VQ_InitiateSetPIN: openService('LanguageID MSISDN', (call) =>
      sendCode(call, 'pin', named(call.state, call.params.MSISDN).number, 4),
    ),

    VQ_InitiateSetPIN_V1: openService('BirthDate IdValue LangageID MSISDN', (call) => {
      const { BirthDate, IdValue, MSISDN } = call.params
      const wallet = named(call.state, MSISDN)
      if (!isHolder(wallet, IdValue, BirthDate, 'DMY')) refuse(noMatch)
      sendCode(call, 'pin', wallet.number, 4)
    }),

    VQ_ConfirmSetPIN: openService('LanguageID MSISDN NewPIN OTP', ({ state, params }) => {
      const wallet = named(state, params.MSISDN)
      if (!spendCode(state, 'pin', wallet.number, params.OTP)) refuse('Invalid OTP', -1)
      setPin(wallet, params.NewPIN)
    }),

    VQ_Send_SMS: openService(
      'WalletId TemplateName=ActivateAccount|MultiDeviceMssg|RemoveMultiDeviceMssg DynamicValues LanguageID',
      ({ state, params, sendSms }) => {
        const { number } = named(state, params.WalletId)
        const { deviceName = '' } = JSON.parse(params.DynamicValues || '{}')
        const texts = {
          ActivateAccount: both('Your wallet is active again.', 'محفظتك فعّالة من جديد.'),
          MultiDeviceMssg: both(
            `Your wallet was signed in on ${deviceName}.`,
            `تم الدخول إلى محفظتك من ${deviceName}.`,
          ),
          RemoveMultiDeviceMssg: both(
            `${deviceName} was removed from your wallet.`,
            `تمت إزالة ${deviceName} من محفظتك.`,
          ),
        }
        sendSms(number, texts[params.TemplateName])
      },
    ),
  },

  private: {
    // An empty wallet's balance is left out.
    RudazaBalance: service('TLP', '', ({ wallet }) =>
      wallet.balance ? { errorDescriptionField: dinars(wallet.balance) } : null,
    ),
  },

  rest: {
    'POST ApplicationUser/GetPublicToken': bareEndpoint('deviceID* timeout', ({ params }) =>
      // Only the token tells that the call succeeded.
      reply(envelope(issueToken('public', params.deviceID), '', false)),
    ),

    'POST ApplicationUser/CheckLoginV2': endpoint(
      'walletID* password* loginLogs',
      ({ state, params, language }) => {
        const wallet = named(state, params.walletID)
        if (!isPasswordRight(wallet, params.password))
          // The client looks for the word "block", also in Arabic.
          refuse(isPasswordBlocked(wallet) ? 'Your wallet is blocked' : wrongLogin)
        return {
          fullName: wallet.fullName[language],
          lastLoginDate: withoutOffset(wallet.lastLogin),
          lastDailyLoginDate: withoutOffset(wallet.lastDailyLogin),
        }
      },
    ),

    'POST ApplicationUser/Login': endpoint(
      'verificationCode* pinCode* password* walletID* loginLogs',
      ({ state, params, language }) => {
        const { walletID, verificationCode, password, pinCode } = params
        const wallet = named(state, walletID)
        if (wallet.barredFor) refuse(wallet.barredFor)
        if (!isCodeGood(state, wallet.number, verificationCode)) refuse(wrongCode)
        if (!isPasswordRight(wallet, password)) refuse(wrongLogin)
        if (!isPinRight(wallet, pinCode) && wallet.status !== 'blocked') refuse(wrongLogin)
        const result = loginResult(wallet, language)
        noteVisit(wallet)
        return result
      },
    ),

    // By the text of these refusals the client decides whether to sign out or to ask for code and PIN again.
    'POST ApplicationUser/RenewToken': bareEndpoint('', ({ state, headers, language }) => {
      const token = readToken(headers.authorization, state)
      if (token?.kind !== 'private') return refuse('Invalid token')
      return loginResult(
        findWallet(state, token.subject) ?? refuse('No Wallet Available'),
        language,
        { isRenewal: true },
      )
    }),

    'POST ApplicationUser/UpdateLastDailyLoginDate': endpoint('walletID*', ({ wallet }) =>
      noteVisit(wallet),
    ),

    'POST ApplicationUser/ForgetPassword': endpoint(
      'UserName* NewPassword* VerificationCode*',
      ({ state, params }) => {
        const wallet = named(state, params.UserName)
        const { VerificationCode, NewPassword } = params
        if (!isCodeGood(state, wallet.number, VerificationCode)) refuse(wrongCode)
        checkNewPassword(wallet, NewPassword)
        // An old code is enough to sign in, but a new password needs a code that has not been used yet.
        if (!spendCode(state, 'number', wallet.number, VerificationCode)) refuse(wrongCode)
        setPassword(wallet, NewPassword)
        return { token: issueToken('private', wallet.number) }
      },
    ),

    'POST ApplicationUser/ChangePassword': endpoint(
      'UserName* oldPassword* NewPassword*',
      ({ wallet, params }) => {
        // The client recognises these texts.
        if (params.oldPassword !== wallet.password) refuse('Unvalid Old Password')
        checkNewPassword(wallet, params.NewPassword)
        setPassword(wallet, params.NewPassword)
        const token = issueToken('private', wallet.number)
        return reply(envelope({ token }, both('Your password is new.', 'كلمة المرور جديدة.')))
      },
    ),

    'POST ApplicationUser/UpdatePinCode': endpoint('newPin* oldPin*', ({ wallet, params }) => {
      if (!isPinRight(wallet, params.oldPin))
        refuse(both('The old PIN code is wrong.', 'الرقم السري القديم غير صحيح.'))
      setPin(wallet, params.newPin)
      return { token: issueToken('private', wallet.number) }
    }),

    'POST ApplicationUser/ForgetPinCode': endpoint('newPin* OTP*', ({ state, wallet, params }) => {
      if (!spendCode(state, 'pin', wallet.number, params.OTP)) refuse('Invalid OTP')
      setPin(wallet, params.newPin)
      return { token: issueToken('private', wallet.number) }
    }),

    'POST ApplicationUser/UpdateDisturbMode': endpoint(
      'walletId* isSlience isAllowToSend',
      ({ wallet, params }) => {
        wallet.isSilent = params.isSlience === true
        wallet.isAllowedToSend = params.isAllowToSend === true
      },
    ),

    'POST ApplicationUser/UpdatePlayerID': endpoint('userName* playerID*', ({ state, params }) => {
      const wallet = findWallet(state, params.userName)
      if (wallet) wallet.pushId = params.playerID
    }),

    'POST ApplicationUser/UpdateTermsForUser': endpoint('walletId*', ({ wallet }) => {
      wallet.hasAcceptedTerms = true
    }),

    'POST ApplicationUser/ChangeLanguage': bareEndpoint('language=1|2', () => null),

    'POST Registrations/CheckShopsRegistration': endpoint('walletID*', ({ state, params }) => {
      if (!findWallet(state, params.walletID)?.isFromShop) refuse('Not opened in a shop')
    }),

    'POST Registrations/RegisterShops': endpoint(
      'walletID* verificationCode* pinCode* password*',
      ({ state, params }) => {
        const { walletID, verificationCode, pinCode, password } = params
        const wallet = named(state, walletID)
        if (!wallet.isFromShop) refuse('Not opened in a shop')
        if (!isCodeGood(state, wallet.number, verificationCode)) refuse(wrongCode)
        if (!isPinRight(wallet, pinCode)) refuse(wrongLogin)
        checkNewPassword(wallet, password)
        setPassword(wallet, password)
        wallet.isFromShop = false
      },
    ),

    'GET Registrations/Get': endpoint(listQuery, ({ state, params }) => {
      const { registration } = findWallet(state, params.searchValue) ?? refuse(noWallet)
      return registration.requestId ? { items: [registration] } : refuse('No data found')
    }),

    'POST Registrations/UpdateIsSetPin': endpoint('requestId', ({ state, params }) => {
      const isAsked = ({ registration }: Wallet) => registration.requestId === params.requestId
      const wallet = Object.values(state.wallets).find(isAsked) ?? refuse(noWallet)
      wallet.registration.isSetPin = true
      return envelope(null)
    }),
  },
})
