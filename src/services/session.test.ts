import { expect, test } from 'vitest'
import { nextStep } from './session'
import type { LoginResult } from './tokens'

const signedIn = { isLoggedIn: true, hasToken: true, isSameHolder: true, forceFullLogin: false }
test.each([
  [{}, 'renewing'],
  [{ isLoggedIn: false }, 'signingIn'],
  [{ hasToken: false }, 'signingIn'],
  [{ isSameHolder: false }, 'signingIn'],
  [{ forceFullLogin: true }, 'signingIn'],
])('a signed-in holder, but %j: %s', (own, state) => {
  expect(nextStep('idle', { type: 'wanted', ...signedIn, ...own })).toEqual([state])
})

/** The server's record of a holder who may come in. */
const login = (data: object = {}, own: object = {}, core: object = {}) =>
  ({
    rudazaLogin: {
      response: 1,
      msg: 'Success',
      data: { profile: 'Full', rudazaUserTokenEntity: { userTokeField: 'T' }, ...data },
      ...own,
    },
    coreLogin: { isUpdateTermConfirmed: true, ...core },
  }) as unknown as LoginResult

const rejected = (rejectReason: string, profile = 'TempBasic') =>
  login({ profile, basicWallet: { rejectObj: { isBasicRejected: true, rejectReason } } })
const stopped = (id: unknown) => login({ walletStatus: { stopAppFlag: '1', id } })

type Case = [string, LoginResult | null, state: string, then?: string, whenRenewed?: string]
const records: Case[] = [
  ['usable', login(), 'signedIn', 'HomeScreen', ''],
  [
    'with new terms',
    login({}, {}, { isUpdateTermConfirmed: false }),
    'signedIn',
    'UpdateOnTerm',
    '',
  ],
  ['without a token', login({ rudazaUserTokenEntity: {} }), 'refused', 'wrongCode'],
  ['refused by the wallet', login({}, { response: 0 }), 'refused', ''],
  [
    'frozen and blocked',
    login({ profile: 'FREEZED' }, { msg: 'blocked' }),
    'barred',
    'FreezedWallet',
  ],
  ['suspended and blocked', login({}, { msg: 'Blocked, Suspended' }), 'barred', 'SuspendedWallet'],
  ['blocked', login({}, { msg: 'is Blocked' }), 'barred', 'BlockWallet'],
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

test.each(records)('a wallet %s', (_, record, state, then = '', whenRenewed = then) => {
  const isAccountInactive = false
  const answered = { type: 'answered', login: record, isAccountInactive, isRenew: false } as const
  expect(show(nextStep('signingIn', answered))).toEqual([state, then])

  // The wallet's state counts whatever words the renewal comes with.
  for (const msg of ['Success', 'OK']) {
    const reply = { succeeded: true, msg, data: record! }
    const renewed = { type: 'renewed', reply, hasWalletID: true, isRenew: true } as const
    expect(show(nextStep('renewing', renewed))).toEqual([state, whenRenewed])
  }
})

test.each([
  ['no wallet available', 'signedOut', 'logOut'],
  ['Wrong Rudaza wallet number', 'signedOut', 'logOut'],
  ['an INVALID token', 'signedOut', 'logOut'],
  ['Please close the app', 'proving', 'prove'],
  ['Come back later', 'refused', ''],
  [null, 'signedOut', 'logOut'],
])('a renewal refused with %j', (msg, state, then) => {
  const reply = msg === null ? null : { succeeded: false, msg, data: null as never }
  const renewed = { type: 'renewed', reply, isRenew: false } as const
  expect(show(nextStep('renewing', { ...renewed, hasWalletID: true }))).toEqual([state, then])
  // Nobody can prove a number that is not known.
  const isProving = state === 'proving'
  expect(show(nextStep('renewing', { ...renewed, hasWalletID: false }))).toEqual(
    isProving ? ['signedOut', 'logOut'] : [state, then],
  )
})
