import { t } from '../i18n'
import { done, mapAnswer, refused, unknown, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import {
  setPrivateToken,
  setSecurePassword,
  setSecurePinCode,
  unconfirmedCredentials,
  UNTYPED,
  wrongCredentials,
} from '../services/core/deviceStorage'
import { CheckLogin, Login } from '../services/loginServices'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { endedSessions } from './logOut'

type Name = keyof typeof unconfirmedCredentials
type Token = { token: string }

/**
 * After this many wrong ones in a row the client sends none by itself any more. The server blocks the
 * wallet after five, and the holder may mistype too.
 */
const MOST_WRONG = 3

const setters = { pinCode: setSecurePinCode, password: setSecurePassword }

/** Forgets a credential that the server has refused, so that it is never sent again. */
export async function dropRefused(name: Name, value: string) {
  const wrong = await wrongCredentials[name].get()
  // A typed one was counted before it was sent.
  if (!wrong.includes(value)) await wrongCredentials[name].set([...wrong, UNTYPED])
  if ((await storedCredentials())[name] === value) await setters[name]('')
  if ((await unconfirmedCredentials[name].get()) === value)
    await unconfirmedCredentials[name].set('')
}

/** Returns a password that the server accepts. */
async function checkPassword(password: string): Promise<Answer<string>> {
  const { walletID } = await storedCredentials()
  const check = await CheckLogin({ walletID: walletID ?? '', password, loginLogs: null })
  return mapAnswer(check, () => password)
}

/**
 * The stored password, if the server still accepts it. It may have been changed on another phone, and
 * a sign-in with the PIN would not tell which of the two is wrong.
 */
export async function getValidPassword(): Promise<Answer<string>> {
  const session = endedSessions.count
  const stored = await getStoredCredential('password')
  if (stored.outcome !== 'done') return stored
  const valid = await checkPassword(stored.data)
  if (valid.outcome === 'refused' && session === endedSessions.count)
    await dropRefused('password', stored.data)
  return valid
}

/** Asks the server whether a credential is valid. For a valid one it returns a token. */
async function checkAtServer(name: Name, value: string): Promise<Answer<Token>> {
  const session = endedSessions.count
  const isPassword = name === 'password'
  const valid = await (isPassword ? checkPassword(value) : getValidPassword())
  if (valid.outcome !== 'done') return isPassword ? valid : unknown

  const stored = await storedCredentials()
  // The stored ones may be those of the next holder by now.
  if (session !== endedSessions.count) return unknown
  const pinCode = name === 'pinCode' ? value : stored.pinCode
  // A sign-in without the PIN would count as one with a wrong PIN.
  if (!pinCode) return done({ token: '' })
  const answer = await Login({ ...stored, password: valid.data, pinCode })
  // Wrong credentials may be answered with a login result too, so its status decides. The status of
  // a wallet that may not be used does not tell whether they are valid.
  const status = answer.outcome === 'done' ? getWalletStatus(answer.data.rudazaLogin) : undefined
  if (answer.outcome === 'done' && status === UserStatus.normal) return answer
  const isRefused = answer.outcome === 'refused' || status === UserStatus.error
  if (name === 'pinCode') return isRefused ? refused() : unknown
  // The password was accepted, so the PIN was refused.
  if (isRefused) await dropRefused('pinCode', pinCode)
  return done({ token: '' })
}

/** Stores a credential that the server has accepted, with its new token. */
async function keep(name: Name, value: string, { token }: Token) {
  await setPrivateToken(token)
  await storeCredentials({ [name]: value })
}

/**
 * Asks the server whether a credential is valid. Stores a valid one, and forgets a refused one.
 * `isUntyped` marks a credential that the holder did not type: it does not reset the count of the
 * wrong PINs that were typed.
 */
export async function verifyCredential(name: Name, value: string, { isUntyped = false } = {}) {
  const session = endedSessions.count
  const answer = await checkAtServer(name, value)
  // The holder has signed out meanwhile: nothing may be stored, and no other credential tried.
  if (session !== endedSessions.count) return unknown
  if (answer.outcome === 'refused') await dropRefused(name, value)
  if (answer.outcome !== 'done') return answer
  const wrong = await wrongCredentials[name].get()
  await keep(name, value, answer.data)
  if (isUntyped) await wrongCredentials[name].set(wrong.filter((one) => one !== UNTYPED))
  return answer
}

/**
 * Finds out which credential is valid after a change without an answer. The old one comes first: if it
 * is valid still, nothing wrong is sent. Refused when none of them is known to be valid.
 */
async function findValid(name: Name, old?: string): Promise<Answer<string>> {
  const { [name]: stored } = await storedCredentials()
  for (const value of new Set([old, stored, await unconfirmedCredentials[name].get()])) {
    const { length } = await wrongCredentials[name].get()
    // The stored one was accepted before, and probably resets the server's count.
    if (!value || length >= (value === stored ? MOST_WRONG + 1 : MOST_WRONG)) continue
    const { outcome } = await verifyCredential(name, value, { isUntyped: true })
    if (outcome === 'done') return done(value)
    if (outcome === 'unknown') return unknown
  }
  return refused()
}

/**
 * The stored password or PIN, for requests that send it without asking the holder. After a change
 * without an answer, the server is first asked which one is valid. Refused when none is known.
 */
export async function getStoredCredential(name: Name): Promise<Answer<string>> {
  const isOpen = await unconfirmedCredentials[name].get()
  const { [name]: stored } = await storedCredentials()
  const found = isOpen ? await findValid(name) : stored ? done(stored) : refused()
  return found.outcome === 'refused' ? refused(t('PaymentFlow.ConfirmWithPin')) : found
}

/**
 * Changes a credential of the signed-in holder at the server, and stores the one that is valid
 * afterwards. Until that is known the new one is stored beside the old one, in case the client is
 * closed. `old` is the old one as it was typed, if the change asks for it.
 */
export const replaceCredential = changes(
  [],
  async (
    name: Name,
    value: string,
    send: () => Promise<Answer<Token>>,
    old?: string,
  ): Promise<Answer> => {
    const session = endedSessions.count
    const open = unconfirmedCredentials[name]
    const earlier = await open.get()
    const found = earlier ? await findValid(name, old) : refused()
    if (found.outcome === 'unknown') return found
    // An earlier attempt without an answer may have made this very change.
    const isEarlierDone = found.outcome === 'done' && found.data === earlier
    if (isEarlierDone && earlier === value) return found

    await open.set(value)
    if (session !== endedSessions.count) {
      await open.set('')
      return refused()
    }
    const answer = await send()
    if (session !== endedSessions.count) return answer
    if (answer.outcome === 'done') {
      await keep(name, value, answer.data)
      return answer
    }
    if (answer.outcome === 'refused') {
      await open.set('')
      // The server refused the old credential because an earlier attempt, whose answer was lost,
      // had already changed it. Say so instead.
      return isEarlierDone && old !== earlier ? refused(t('profile.EarlierChange')) : answer
    }
    const valid = await findValid(name, old)
    if (valid.outcome === 'done' && valid.data === value) return valid
    // The new one stays stored as long as it is not known to be refused.
    return (await open.get()) ? unknown : refused(noAnswerText())
  },
)
