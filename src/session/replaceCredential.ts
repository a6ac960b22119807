import { t } from '../i18n'
import { refused, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import { setPrivateToken } from '../services/core/deviceStorage'
import { WRONG_PASSWORD } from '../services/credentialServices'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { signInAgain, tryTyped, wrongPinText } from './holderPin'
import { endedSessions } from './logOut'
import { signInWith } from './signInWith'

/**
 * Changes a credential of the signed-in holder at the server, and stores the new one. `old` is the old one as it was
 * typed, if the change asks for it.
 */
export const replaceCredential = changes(
  [],
  async (
    name: 'password' | 'pinCode',
    value: string,
    send: () => Promise<Answer<{ token: string }>>,
    old?: string,
  ): Promise<Answer> => {
    const result = old ? await tryTyped(name, old) : 'right'
    if (result === 'wrong')
      return refused(name === 'password' ? WRONG_PASSWORD : await wrongPinText())
    if (result === 'unknown') return refused(noAnswerText())
    if (result === 'over') return refused(t('Login.NoLongerValid'))

    const session = endedSessions.count
    const answer = await send()
    if (session !== endedSessions.count) return answer
    if (answer.outcome === 'done') {
      await setPrivateToken(answer.data.token)
      await storeCredentials({ [name]: value })
      return answer
    }

    // It may have been done all the same, also if it was refused, since a lost request may have been repeated. Then the old
    // one is no longer valid. The new one is tried only after that, and once, or whoever has the open phone could find out
    // the PIN here.
    const { [name]: stored } = await storedCredentials()
    const before = await signInWith()
    if (before.outcome === 'refused') return signInAgain(stored ? { [name]: value } : {})
    if (before.outcome === 'unknown') return answer
    await setPrivateToken(before.data.token)
    return answer.outcome === 'refused' ? answer : refused(noAnswerText())
  },
)
