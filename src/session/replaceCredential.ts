import { done, refused, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import { setPrivateToken } from '../services/core/deviceStorage'
import { CheckLogin, fillLoginLog, Login } from '../services/loginServices'
import { noAnswerText } from '../shared/messages'
import { fillUserSettings } from '../store/accountSlices'
import { holderNow, store } from '../store/store'
import { storeCredentials, storedCredentials } from './credentials'

type New = { password: string; pinCode?: undefined } | { pinCode: string; password?: undefined }

/** Whether the server has the new credential. */
const check = async (credential: New): Promise<Answer> =>
  credential.password === undefined
    ? Login({ ...(await storedCredentials()), ...credential })
    : CheckLogin({
        walletID: holderNow().walletId,
        password: credential.password,
        loginLogs: await fillLoginLog(),
      })

async function keep(credential: New, token = '') {
  if (token) {
    await setPrivateToken(token)
    void store.dispatch(fillUserSettings({ ...holderNow(), privateToken: token }))
  }
  await storeCredentials(credential)
}

/**
 * Waits until the server has replaced a credential of the signed-in holder, and keeps the one that counts
 * from then on, with its token. After a lost answer the server is asked which one that is.
 */
export const replaceCredential = changes(
  [],
  async (credential: New, call: Promise<Answer<{ token: string }>>): Promise<Answer> => {
    const answer = await call
    if (answer.outcome === 'refused') return answer
    if (answer.outcome === 'done') {
      await keep(credential, answer.data.token)
      return answer
    }
    const found = await check(credential)
    if (found.outcome === 'refused') return refused(noAnswerText())
    if (found.outcome === 'done') await keep(credential)
    return found.outcome === 'done' ? done(undefined) : found
  },
)
