import { refused, unknown, type Answer } from '../services/core/answer'
import type { LoginResult } from '../services/core/loginResult'
import type { Credentials } from '../services/core/tokens'
import { CheckLogin, Login } from '../services/loginServices'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { isComplete, noCredentials, storeCredentials, storedCredentials } from './credentials'
import { endedSessions } from './logOut'

/**
 * Asks the server to accept typed credentials, with the stored ones in place of those that weren't typed. Stores
 * nothing, but deletes a stored password or PIN that is refused: the server blocks the wallet after several wrong ones.
 */
export async function signInWith(typed: Partial<Credentials> = {}): Promise<Answer<LoginResult>> {
  const session = endedSessions.count
  // Read only if they are needed, since a phone that can't decrypt them rejects.
  const stored = isComplete(typed) ? noCredentials : await storedCredentials()
  const credentials = { ...stored, ...typed }
  // The server counts a missing one as a wrong one.
  if (!isComplete(credentials)) return refused()

  const forget = async (name: 'password' | 'pinCode') => {
    if (!typed[name]) await storeCredentials({ [name]: null })
    return refused()
  }
  // `Login` doesn't tell which credential is wrong, so the password is checked first. For credentials that were all
  // typed, the sign-in pages have already done so.
  if (!isComplete(typed)) {
    const { walletID, password } = credentials
    const { outcome } = await CheckLogin({ walletID, password, loginLogs: null })
    if (session !== endedSessions.count || outcome === 'unknown') return unknown
    if (outcome === 'refused') return forget('password')
  }
  const answer = await Login(credentials)
  if (session !== endedSessions.count) return unknown
  // The server may answer wrong credentials with a login result too, which then has no usable status.
  const isRefused =
    answer.outcome === 'refused' ||
    (answer.outcome === 'done' && getWalletStatus(answer.data.rudazaLogin) === UserStatus.error)
  return isRefused ? forget('pinCode') : answer
}
