import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { Answer, Refused } from '../../services/core/answer'
import { signInAgain } from '../../session/holderPin'
import { replaceCredential } from '../../session/replaceCredential'
import type { PopupMessage } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'

/** Saves a new PIN, then signs in with it behind the home page. */
export function useNewPin() {
  const { isBusy, run } = useStep()
  return {
    isBusy,
    run: (
      pinCode: string,
      send: () => Promise<Answer<{ token: string }>>,
      success: Pick<PopupMessage, 'title' | 'text'>,
      explain: (refusal: Refused) => PopupMessage,
      oldPin?: string,
    ) =>
      run(async ({ ask, tell }) => {
        await ask(replaceCredential('pinCode', pinCode, send, oldPin), {
          onRefused: (refusal) => tell(explain(refusal)),
          advice: t('profile.ChangeUnknown'),
        })
        const onPress = () => {
          navigate('HomeScreen')
          void signInAgain()
        }
        tell({ icon: 'success', ...success, onPress })
      }),
  }
}
