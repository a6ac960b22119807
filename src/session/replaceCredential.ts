import { t } from '../i18n'
import { dataOf, refused, unknown, type Answer, type Done } from '../services/core/answer'
import { changes } from '../services/core/changes'
import {
  lateCredentials,
  setPrivateToken,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { storeCredentials, storedCredentials } from './credentials'
import { tryPin, wrongPinText } from './holderPin'
import { endedSessions } from './logOut'
import { findValid, forgetRefused, verifyCredential, type CredentialName } from './validCredentials'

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
    /** An earlier attempt, whose answer was lost, has made this very change or another one. */
    async function tellEarlier(valid: Done<string>) {
      if (valid.data === value) return valid
      // The holder may choose that one now, which the server refuses as no change.
      await lateCredentials[name].set(valid.data)
      return refused(t('profile.EarlierChange'))
    }

    const earlier = await open.get()
    if (earlier) {
      const valid = await findValid(name)
      if (valid.outcome === 'unknown') return unknown
      if (valid.outcome === 'done' && valid.data === earlier && old !== earlier)
        return tellEarlier(valid)
    }
    if (old && name === 'pinCode') {
      const result = await tryPin(old)
      if (result !== 'right')
        return refused(result === 'wrong' ? await wrongPinText() : noAnswerText())
    }

    await open.set(value)
    const answer = await send()
    if (session !== endedSessions.count) return answer
    if (answer.outcome === 'done') {
      await setPrivateToken(answer.data.token)
      await storeCredentials({ [name]: value })
    }
    if (answer.outcome === 'refused') {
      await open.set('')
      const late = await lateCredentials[name].get()
      const valid = late ? await verifyCredential(name, late) : refused()
      if (valid.outcome === 'unknown') return valid
      if (valid.outcome === 'done') return tellEarlier(valid)
      // The old one may have been changed on another phone. Ask, since a later call would send it again.
      if (old && old === (await storedCredentials())[name]) {
        const { outcome } = await verifyCredential(name, old)
        // The change was refused for it too.
        if (outcome === 'refused') await forgetRefused(name, old)
      }
    }
    if (answer.outcome !== 'unknown') return answer
    const valid = await findValid(name, old)
    if (dataOf(valid) === value) return valid
    if (valid.outcome !== 'refused') await lateCredentials[name].set(value)
    // The new one stays stored as long as it is not known to be refused.
    return (await open.get()) ? unknown : refused(noAnswerText())
  },
)
