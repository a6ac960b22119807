import { navigate } from '../../navigation/navigationRef'
import type { Answer } from '../../services/core/answer'
import { useStep } from '../../shared/useStep'

type SuccessTexts = {
  title?: string
  /** Replaces the server's text. */
  text?: string
}

const goHome = () => navigate('HomeScreen')
/** After an unanswered change, the lists show whether it was made. */
function seeRequests() {
  goHome()
  navigate('TransferRequestStackScreen')
}

/** Changes a money request at the server and shows the outcome. Closing the message leads home. */
export function useRequestChange() {
  const { run } = useStep()
  return (change: () => Promise<Answer>, { title = '', text }: SuccessTexts = {}) =>
    void run(async ({ ask, tell, said }) => {
      await ask(change(), {
        onRead: (outcome) => (outcome === 'unknown' ? seeRequests() : goHome()),
      })
      tell({ icon: 'success', title, text: text ?? said(), onPress: goHome })
    })
}
