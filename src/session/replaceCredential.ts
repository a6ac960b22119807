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

/** Asks the server whether a credential is valid. For a valid one it returns a token. */
async function checkAtServer(name: Name, value: string): Promise<Answer<Token>> {
  const stored = await storedCredentials()
  const all = { ...stored, [name]: value }
  if (!all.password) return unknown
  // Check the password by itself first: the PIN can only be checked together with it, and either
  // may have been changed on another phone.
  const { walletID, password } = all
  const check = await CheckLogin({ walletID: walletID ?? '', password, loginLogs: null })
  if (check.outcome === 'refused') {
    if (name === 'password') return refused(noAnswerText())
    await storeCredentials({ password: null })
  }
  if (check.outcome !== 'done') return unknown

  const answer = await Login(all)
  if (answer.outcome === 'unknown') return answer
  // Wrong credentials may be answered with a login result too, so its status decides. The status of
  // a wallet that may not be used does not tell whether they are valid.
  const status = answer.outcome === 'done' ? getWalletStatus(answer.data.rudazaLogin) : 'refused'
  if (answer.outcome === 'done' && status === UserStatus.normal) return answer
  // `CheckLogin` has accepted the password, whether or not the stored PIN is valid.
  if (name === 'password') return done({ token: '' })
  return status === 'refused' || status === UserStatus.error ? refused(noAnswerText()) : unknown
}

/**
 * Stores a credential and its token once the server has accepted it, and drops an unconfirmed one
 * that the server refuses.
 */
async function settle(
  name: Name,
  value: string,
  asked: Promise<Answer<Token>>,
  { isUntyped = false } = {},
) {
  const session = endedSessions.count
  const answer = await asked
  // The holder has signed out meanwhile: nothing may be stored.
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
 * Asks the server whether a credential is valid, and stores a valid one. `isUntyped` marks a
 * credential that the holder did not type: it does not reset the count of wrong PINs.
 */
export const verifyCredential = (name: Name, value: string, how?: { isUntyped: boolean }) =>
  settle(name, value, checkAtServer(name, value), how)

/**
 * The stored password or PIN, for requests that send it without asking the holder. After a change
 * without an answer, the server is first asked which one is valid. Refused when none is stored.
 */
export async function getStoredCredential(name: Name): Promise<Answer<string>> {
  const open = await unconfirmedCredentials[name].get()
  const found = open && (await verifyCredential(name, open, { isUntyped: true }))
  if (found && found.outcome === 'unknown') return unknown
  const kept = (await storedCredentials())[name]
  return kept ? done(kept) : refused(t('PaymentFlow.ConfirmWithPin'))
}

/**
 * Changes a credential of the signed-in holder at the server, and stores the one that is valid
 * afterwards. Until that is known the new one is stored beside the old one, in case the client is
 * closed.
 */
export const replaceCredential = changes(
  [],
  async (name: Name, value: string, send: () => Promise<Answer<Token>>) => {
    const session = endedSessions.count
    const earlier = await unconfirmedCredentials[name].get()
    const found = earlier && (await verifyCredential(name, earlier))
    // An earlier attempt without an answer may have made this very change.
    if (found && (found.outcome === 'unknown' || (found.outcome === 'done' && earlier === value)))
      return found
    await unconfirmedCredentials[name].set(value)
    if (session !== endedSessions.count) {
      await unconfirmedCredentials[name].set('')
      return refused()
    }
    const answer = await settle(name, value, send())
    if (answer.outcome === 'unknown') return verifyCredential(name, value)
    // The server refused the old credential because an earlier attempt, whose answer was lost, had
    // already changed it. Say so instead.
    const isExplainedByEarlierChange =
      answer.outcome === 'refused' && found && found.outcome === 'done'
    return isExplainedByEarlierChange ? refused(t('profile.EarlierChange')) : answer
  },
)
