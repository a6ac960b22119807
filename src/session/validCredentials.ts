import { t } from '../i18n'
import { done, mapAnswer, refused, unknown, type Answer } from '../services/core/answer'
import {
  lateCredentials,
  refusedCredentials,
  setPrivateToken,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import { CheckLogin, Login } from '../services/loginServices'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { credentialSetters, storedCredentials } from './credentials'
import { endedSessions } from './logOut'

export type CredentialName = keyof typeof unconfirmedCredentials

/**
 * After this many refusals in a row the client sends none by itself any more. The server blocks the
 * wallet after five, and the holder may mistype too.
 */
const MOST_UNTYPED = 3

/** Forgets a credential that the server has refused, so that the client never sends it again by itself. */
export async function forgetRefused(name: CredentialName, value: string) {
  if ((await storedCredentials())[name] === value) await credentialSetters[name]('')
  for (const { get, set } of [unconfirmedCredentials[name], lateCredentials[name]])
    if ((await get()) === value) await set('')
  const refusals = refusedCredentials[name]
  await refusals.set([...(await refusals.get()), value])
}

/** Asks the server whether a credential is valid. A valid PIN comes with a new token. */
async function askServer(name: CredentialName, value: string): Promise<Answer<{ token?: string }>> {
  if (name === 'password') {
    const { walletID } = await storedCredentials()
    const check = { walletID: walletID ?? '', password: value, loginLogs: null }
    return mapAnswer(await CheckLogin(check), () => ({}))
  }
  // The server doesn't tell which credential of a sign-in is wrong, so the password is checked first.
  const password = await findValid('password')
  if (password.outcome !== 'done') return unknown
  const stored = await storedCredentials()
  const answer = await Login({ ...stored, password: password.data, pinCode: value })
  // Wrong credentials may be answered with a login result too, so its status decides. The status of
  // a wallet that may not be used does not tell whether they are valid.
  const status = answer.outcome === 'done' ? getWalletStatus(answer.data.rudazaLogin) : undefined
  if (status === UserStatus.normal) return answer
  return answer.outcome === 'refused' || status === UserStatus.error ? refused() : unknown
}

/** Asks the server whether a credential is valid. Stores a valid one, and forgets a refused one. */
export async function verifyCredential(
  name: CredentialName,
  value: string,
): Promise<Answer<string>> {
  const session = endedSessions.count
  const answer = await askServer(name, value)
  // The holder has signed out meanwhile: nothing may be stored, and no other credential tried.
  if (session !== endedSessions.count) return unknown
  if (answer.outcome === 'refused') await forgetRefused(name, value)
  if (answer.outcome === 'done') {
    await setPrivateToken(answer.data.token)
    await credentialSetters[name](value)
    await unconfirmedCredentials[name].set('')
    await lateCredentials[name].set('')
    await refusedCredentials[name].set([])
  }
  return answer.outcome === 'done' ? done(value) : answer
}

/**
 * Asks the server for the valid one of the stored credential, which may have been changed on another
 * phone, and a new one whose change got no answer. `old` is the old one as it was typed for this
 * change. Refused when none is valid.
 */
export async function findValid(name: CredentialName, old?: string): Promise<Answer<string>> {
  const { [name]: stored } = await storedCredentials()
  const open = await unconfirmedCredentials[name].get()
  const late = await lateCredentials[name].get()
  // A change that asks for the old one is refused without it, and otherwise rarely: ask in that order.
  for (const value of new Set([...(old ? [old, open] : [open, stored]), late])) {
    const { length } = await refusedCredentials[name].get()
    if (!value || length >= MOST_UNTYPED) continue
    const answer = await verifyCredential(name, value)
    if (answer.outcome !== 'refused') return answer
  }
  return refused()
}

/**
 * The stored password or PIN, for requests that send it without asking the holder. After a change
 * without an answer, the server is first asked which one is valid. Refused when none is known.
 */
export async function getStoredCredential(name: CredentialName): Promise<Answer<string>> {
  const isOpen = (await unconfirmedCredentials[name].get()) || (await lateCredentials[name].get())
  const { [name]: stored } = await storedCredentials()
  const found = isOpen ? await findValid(name) : stored ? done(stored) : refused()
  return found.outcome === 'refused' ? refused(t('PaymentFlow.ConfirmWithPin')) : found
}
