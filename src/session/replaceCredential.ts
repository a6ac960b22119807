import { refused, unknown, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import { setPrivateToken } from '../services/core/deviceStorage'
import { WRONG_PASSWORD } from '../services/credentialServices'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { noLongerValid, signInAgain, tryTyped, wrongPinText } from './holderPin'
import { endedSessions } from './logOut'
import { signInWith } from './signInWith'

/**
 * Changes a credential of the signed-in holder to `value`: calls `send`, and stores the new one. `old` is the old one
 * as it was typed, if the page asks for it.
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
    if (result === 'redirected') return noLongerValid()

    const session = endedSessions.count
    const answer = await send()
    if (session !== endedSessions.count) return answer
    if (answer.outcome === 'done') {
      await setPrivateToken(answer.data.token)
      await storeCredentials({ [name]: value })
      return answer
    }

    // The change may have been made all the same. Even a refusal may be that of a repeated request whose first answer
    // was lost. So the old credential is checked first. The new one is tried only if the old one is no longer valid, or
    // somebody with the unlocked phone could guess the PIN here.
    const { [name]: stored } = await storedCredentials()
    const signInWithOld = await signInWith()
    if (signInWithOld.outcome === 'refused') return signInAgain(stored ? { [name]: value } : {})
    if (signInWithOld.outcome === 'unknown') return unknown
    await setPrivateToken(signInWithOld.data.token)
    return answer.outcome === 'refused' ? answer : refused(noAnswerText())
  },
)
