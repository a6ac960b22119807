import { expect, test } from 'vitest'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { loginResult, type LoginResult } from '../services/core/loginResult'
import { nextStep } from './nextStep'

const signedIn = { isLoggedIn: true, hasToken: true, hasNewCredentials: false }
test.each([
  [{}, 'renewing'],
  [{ isLoggedIn: false }, 'signingIn'],
  [{ hasToken: false }, 'signingIn'],
  [{ hasNewCredentials: true }, 'signingIn'],
])('a signed-in holder, but %j: %s', (own, state) => {
  expect(nextStep('idle', { type: 'wanted', ...signedIn, ...own })).toEqual([state])
})

/** A login result that lets the holder in. */
const login = (data: object = {}, own: object = {}, core: object = {}) =>
  done(
    loginResult({
      token: 'T',
      rudazaLogin: {
        response: 1,
        msg: 'Success',
        data: { profile: 'Full', rudazaUserTokenEntity: { userTokeField: 'T' }, ...data },
        ...own,
      },
      coreLogin: { isUpdateTermConfirmed: true, ...core },
    }),
  )

/** A login result that refuses the holder, with nothing but the message. */
const refusal = (msg: string) =>
  done(loginResult({ token: null, rudazaLogin: { response: 0, msg, data: null } }))

const rejected = (rejectReason: string, profile = 'TempBasic') =>
  login({ profile, basicWallet: { rejectObj: { isBasicRejected: true, rejectReason } } })
const stopped = (id: string) => login({ walletStatus: { stopAppFlag: '1', id } })

const records: [string, Answer<LoginResult>, state: string, then?: string, whenRenewed?: string][] =
  [
    ['usable', login(), 'signedIn', 'HomeScreen', ''],
    [
      'with new terms',
      login({}, {}, { isUpdateTermConfirmed: false }),
      'signedIn',
      'UpdateOnTerm',
      '',
    ],
    ['without a token', login({ rudazaUserTokenEntity: {} }), 'unchanged', 'wrongCode'],
    ['refused by the wallet', login({}, { response: 0 }), 'unchanged', 'refusal'],
    [
      'frozen and blocked',
      login({ profile: 'FREEZED' }, { msg: 'blocked' }),
      'barred',
      'FreezedWallet',
    ],
    [
      'suspended and blocked',
      login({}, { msg: 'Blocked, Suspended' }),
      'barred',
      'SuspendedWallet',
    ],
    ['blocked', login({}, { msg: 'is Blocked' }), 'barred', 'BlockWallet'],
    ['whose PIN is another', refusal('Invalid PIN'), 'unchanged', 'wrongCode'],
    ['blocked, without a record', refusal('is Blocked'), 'barred', 'BlockWallet'],
    ['under review', stopped('7'), 'barred', 'WallerUnderReview'],
    ['stopped for newer data', stopped('4'), 'signedIn', 'HomeScreen', ''],
    ['rejected, data', rejected('1'), 'signedIn', 'RejectedWrongInformation'],
    ['rejected, ID', rejected('2'), 'signedIn', 'RejectedDocumentImages'],
    ['rejected once, active now', rejected('2', 'Full'), 'signedIn', 'HomeScreen', ''],
  ]

const show = ([state, ...effects]: ReturnType<typeof nextStep>) => [
  state,
  effects
    .filter(({ type }) => type !== 'fill')
    .map((effect) => ('route' in effect ? effect.route : effect.type))
    .join(),
]

test.each(records)('a wallet %s', (_, answer, state, then = '', whenRenewed = then) => {
  const isAccountInactive = false
  const answered = { type: 'answered', answer, isAccountInactive, isRenew: false } as const
  expect(show(nextStep('signingIn', answered))).toEqual([state, then])
  const renewed = { type: 'renewed', answer, hasWalletID: true, isRenew: true } as const
  expect(show(nextStep('renewing', renewed))).toEqual([state, whenRenewed])
})

test.each([
  [refused('no wallet available'), 'signedOut', 'logOut'],
  [refused('Wrong Rudaza wallet number'), 'signedOut', 'logOut'],
  [refused('an INVALID token'), 'signedOut', 'logOut'],
  [refused('Please close the app'), 'proving', 'prove'],
  [refused('Come back later'), 'unchanged', 'refusal'],
  [unknown, 'unchanged', 'noAnswer'],
])('a renewal answered by %j', (answer, state, then) => {
  const renewed = { type: 'renewed', answer, isRenew: false } as const
  expect(show(nextStep('renewing', { ...renewed, hasWalletID: true }))).toEqual([state, then])
  // A holder can't prove a number that is not known.
  const isProving = state === 'proving'
  expect(show(nextStep('renewing', { ...renewed, hasWalletID: false }))).toEqual(
    isProving ? ['signedOut', 'logOut'] : [state, then],
  )
})
