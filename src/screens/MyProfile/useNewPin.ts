import { useContext } from 'react'
import { navigate } from '../../navigation/navigationRef'
import type { Answer, Refused } from '../../services/core/answer'
import { replaceCredential } from '../../session/replaceCredential'
import { useSession } from '../../session/useSession'
import { MessageContext, type PopupMessage } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'

/** Saves a new PIN, then signs in with it. */
export function useNewPin() {
  const { say } = useContext(MessageContext)
  const { logIn } = useSession()
  const step = useStep()
  const signIn = (pinCode: string) =>
    step.run(async () => {
      await logIn({ credentials: { pinCode } })
      // The PIN was changed even if the sign-in failed.
      return () => navigate('HomeScreen')
    })

  return {
    isBusy: step.isBusy,
    run: (
      pinCode: string,
      send: () => Promise<Answer<{ token: string }>>,
      success: Pick<PopupMessage, 'title' | 'text'>,
      explain: (refusal: Refused) => PopupMessage,
    ) =>
      step.run(async ({ ask, tell }) => {
        await ask(replaceCredential('pinCode', pinCode, send), {
          onRefused: (refusal) => say(explain(refusal)),
        })
        tell({ icon: 'success', ...success, onPress: () => void signIn(pinCode) })
      }),
  }
}
