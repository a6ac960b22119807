import { t } from '../i18n'
import { dataOf, refused, unknown, type Answer } from '../services/core/answer'
import { changes } from '../services/core/changes'
import { setPrivateToken, unconfirmedCredentials } from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { storeCredentials } from './credentials'
import { tryPin, withPin, wrongPinText } from './holderPin'
import { endedSessions } from './logOut'
import { findValid, type CredentialName } from './validCredentials'

/**
 * Changes a credential of the signed-in holder at the server, and stores the one that is valid
 * afterwards. Until that is known the new one is stored beside the old one, in case the client is
 * closed. `old` is the old one as it was typed, if the change asks for it.
 */
export const replaceCredential = changes(
  [],
  async (
    name: CredentialName,
    value: string,
    send: () => Promise<Answer<{ token: string }>>,
    old?: string,
  ): Promise<Answer> => {
    const session = endedSessions.count
    const open = unconfirmedCredentials[name]
    const earlier = await open.get()
    if (earlier) {
      const valid = await findValid(name)
      if (valid.outcome === 'unknown') return unknown
      // An earlier attempt, whose answer was lost, has made this very change or another one.
      if (dataOf(valid) === earlier) {
        if (earlier === value) return valid
        if (old && old !== earlier) return refused(t('profile.EarlierChange'))
      }
    }
    if (old && name === 'pinCode') {
      const result = await tryPin(old)
      if (result !== 'right')
        return refused(result === 'wrong' ? await wrongPinText() : noAnswerText())
    }

    await open.set(value)
    // The old PIN may have been changed on another phone: a refused one is forgotten, and not sent again.
    const answer = await (old && name === 'pinCode' ? withPin(send, old) : send())
    if (session !== endedSessions.count) return answer
    if (answer.outcome === 'done') {
      await setPrivateToken(answer.data.token)
      await storeCredentials({ [name]: value })
    }
    if (answer.outcome === 'refused') await open.set('')
    if (answer.outcome !== 'unknown') return answer
    const valid = await findValid(name, old)
    if (dataOf(valid) === value) return valid
    // The new one stays stored as long as it is not known to be refused.
    return (await open.get()) ? unknown : refused(noAnswerText())
  },
)
