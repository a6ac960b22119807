import { refused, unknown, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import { setPrivateToken } from '../services/core/deviceStorage'
import { Login } from '../services/loginServices'
import { getWalletStatus, UserStatus } from '../services/walletStatus'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { ended } from './logOut'

type New = { password: string } | { pinCode: string }

/** Whether the server has the new credential. It gives a token for it then. */
async function find(credential: New): Promise<Answer<{ token: string }>> {
  const answer = await Login({ ...(await storedCredentials()), ...credential })
  if (answer.outcome === 'refused') return refused(noAnswerText())
  if (answer.outcome === 'unknown') return answer
  // Wrong credentials may get an answer too. A wallet that is barred says nothing of them.
  const status = getWalletStatus(answer.data.rudazaLogin)
  if (status === UserStatus.error) return refused(noAnswerText())
  return status === UserStatus.normal ? answer : unknown
}

/**
 * Waits until the server has replaced a credential of the signed-in holder, and keeps the one that counts
 * from then on, with its token. After a lost answer the server is asked which one that is.
 */
export const replaceCredential = changes(
  [],
  async (credential: New, call: Promise<Answer<{ token: string }>>) => {
    const session = ended.sessions
    const first = await call
    const answer = first.outcome === 'unknown' ? await find(credential) : first
    // Nothing may stay on the phone of a holder who has signed out since.
    if (answer.outcome === 'done' && session === ended.sessions) {
      await setPrivateToken(answer.data.token)
      await storeCredentials(credential)
    }
    return answer
  },
)
