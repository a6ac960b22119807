import { t } from '../i18n'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import {
  getWrongPins,
  setPrivateToken,
  setWrongPins,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import { CheckLogin, Login } from '../services/loginServices'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { endedSessions } from './logOut'

type Name = keyof typeof unconfirmedCredentials
type Token = { token: string }

/** Whether the server has this credential. It gives a token for it then. */
async function find(name: Name, value: string): Promise<Answer<Token>> {
  const stored = await storedCredentials()
  const all = { ...stored, [name]: value }
  if (!all.password) return unknown
  // By itself first. A PIN is only checked together with the password, and either may have been changed
  // on another phone.
  const { walletID, password } = all
  const check = await CheckLogin({ walletID: walletID ?? '', password, loginLogs: null })
  if (check.outcome === 'refused') {
    if (name === 'password') return refused(noAnswerText())
    await storeCredentials({ password: null })
  }
  if (check.outcome !== 'done') return unknown

  const answer = await Login(all)
  if (answer.outcome === 'unknown') return answer
  // Wrong credentials may get an answer too. A wallet that is barred says nothing of them.
  const status = answer.outcome === 'done' ? getWalletStatus(answer.data.rudazaLogin) : 'refused'
  if (answer.outcome === 'done' && status === UserStatus.normal) return answer
  // The password counts, whatever the PIN on this phone is.
  if (name === 'password') return done({ token: '' })
  return status === 'refused' || status === UserStatus.error ? refused(noAnswerText()) : unknown
}

/** Keeps a credential with its token once the server has it, and forgets one that it doesn't have. */
async function settle(
  name: Name,
  value: string,
  asked: Promise<Answer<Token>>,
  { isUntyped = false } = {},
) {
  const session = endedSessions.count
  const answer = await asked
  // Nothing may stay on the phone of a holder who has signed out since.
  if (session !== endedSessions.count) return answer
  if (answer.outcome === 'done') {
    const wrong = await getWrongPins()
    await setPrivateToken(answer.data.token)
    await storeCredentials({ [name]: value })
    if (isUntyped) await setWrongPins(wrong)
  } else if (answer.outcome === 'refused' && (await unconfirmedCredentials[name].get()) === value)
    await unconfirmedCredentials[name].set('')
  return answer
}

/**
 * Asks the server whether a credential counts, and keeps one that does. Where nobody has typed it, the wrong
 * PINs still count.
 */
export const verifyCredential = (name: Name, value: string, how?: { isUntyped: boolean }) =>
  settle(name, value, find(name, value), how)

/**
 * The password or PIN that this phone may send by itself. After a change without an answer the server is
 * asked which one counts. Refused when the phone knows none.
 */
export async function keptCredential(name: Name): Promise<Answer<string>> {
  const open = await unconfirmedCredentials[name].get()
  const found = open && (await verifyCredential(name, open, { isUntyped: true }))
  if (found && found.outcome === 'unknown') return unknown
  const kept = (await storedCredentials())[name]
  return kept ? done(kept) : refused(t('PaymentFlow.ConfirmWithPin'))
}

/**
 * Has the server replace a credential of the signed-in holder, and keeps the one that counts from then
 * on. Until that is known the new one is kept beside the old one, also when the client is closed.
 */
export const replaceCredential = changes(
  [],
  async (name: Name, value: string, send: () => Promise<Answer<Token>>) => {
    const session = endedSessions.count
    const earlier = await unconfirmedCredentials[name].get()
    const found = earlier && (await verifyCredential(name, earlier))
    // Whoever tries again after a lost answer may have what they want.
    if (found && (found.outcome === 'unknown' || (found.outcome === 'done' && earlier === value)))
      return found
    await unconfirmedCredentials[name].set(value)
    if (session !== endedSessions.count) {
      await unconfirmedCredentials[name].set('')
      return refused()
    }
    const answer = await settle(name, value, send())
    if (answer.outcome === 'unknown') return verifyCredential(name, value)
    // The holder didn't know that the credential had changed.
    const isMisled = answer.outcome === 'refused' && found && found.outcome === 'done'
    return isMisled ? refused(t('profile.EarlierChange')) : answer
  },
)
