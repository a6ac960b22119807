import { expect, test } from 'vitest'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { loginResult, type LoginResult } from '../services/core/loginResult'
import { afterRenewal, afterSignIn } from './nextStep'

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

const records: [string, Answer<LoginResult>, then: string, whenRenewed?: string][] = [
  ['usable', login(), 'in,HomeScreen', 'in'],
  ['with new terms', login({}, {}, { isUpdateTermConfirmed: false }), 'in,UpdateOnTerm', 'in'],
  ['without a token', login({ rudazaUserTokenEntity: {} }), 'wrongCode'],
  ['refused by the wallet', login({}, { response: 0 }), 'refusal'],
  ['frozen and blocked', login({ profile: 'FREEZED' }, { msg: 'blocked' }), 'FreezedWallet'],
  ['suspended and blocked', login({}, { msg: 'Blocked, Suspended' }), 'SuspendedWallet'],
  ['blocked', login({}, { msg: 'is Blocked' }), 'BlockWallet'],
  ['whose PIN is another', refusal('Invalid PIN'), 'wrongCode'],
  ['blocked, without a record', refusal('is Blocked'), 'BlockWallet'],
  ['under review', stopped('7'), 'WallerUnderReview'],
  ['stopped for newer data', stopped('4'), 'in,HomeScreen', 'in'],
  ['rejected, data', rejected('1'), 'in,RejectedWrongInformation'],
  ['rejected, ID', rejected('2'), 'in,RejectedDocumentImages'],
  ['rejected once, active now', rejected('2', 'Full'), 'in,HomeScreen', 'in'],
]

const show = ({ login, next }: ReturnType<typeof afterSignIn>) =>
  [login && 'in', next && ('route' in next ? next.route : next.type)].filter(Boolean).join()

test.each(records)('a wallet %s', (_, answer, then, whenRenewed = then) => {
  expect(show(afterSignIn(answer, false))).toBe(then)
  expect(show(afterRenewal(answer, true))).toBe(whenRenewed)
})

test.each([
  [refused('no wallet available'), 'logOut'],
  [refused('Wrong Rudaza wallet number'), 'logOut'],
  [refused('an INVALID token'), 'logOut'],
  [refused('Please close the app'), 'prove'],
  [refused('Come back later'), 'refusal'],
  [unknown, 'noAnswer'],
])('a renewal answered by %j', (answer, then) => {
  expect(show(afterRenewal(answer, false))).toBe(then)
})
