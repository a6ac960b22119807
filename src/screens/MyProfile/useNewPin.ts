import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { Answer, Refused } from '../../services/core/answer'
import { replaceCredential } from '../../session/replaceCredential'
import { useSession } from '../../session/useSession'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { holderNow } from '../../store/store'

/** Saves a new PIN, then signs in with it. */
export function useNewPin() {
  const { logIn } = useSession()
  const step = useStep()
  const signIn = (pinCode: string) =>
    step.run(async () => {
      await logIn({ credentials: { pinCode } })
      // The PIN was changed even if the sign-in failed.
      return () => holderNow().isLoggedIn && navigate('HomeScreen')
    })

  return {
    isBusy: step.isBusy,
    run: (
      pinCode: string,
      send: () => Promise<Answer<{ token: string }>>,
      success: Pick<PopupMessage, 'title' | 'text'>,
      explain: (refusal: Refused) => PopupMessage,
      oldPin?: string,
    ) =>
      step.run(async ({ ask, tell }) => {
        await ask(replaceCredential('pinCode', pinCode, send, oldPin), {
          onRefused: (refusal) => tell(explain(refusal)),
          advice: t('profile.ChangeUnknown'),
        })
        tell({ icon: 'success', ...success, onPress: () => void signIn(pinCode) })
      }),
  }
}
