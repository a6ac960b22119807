import { navigate } from '../../navigation/navigationRef'
import type { Answer } from '../../services/core/answer'
import { useStep } from '../../shared/useStep'

type Outcomes = {
  title?: string
  /** Replaces the server's text after a success. */
  text?: string
  /** The title of a refusal. */
  refusal?: string
  /** Stays on the page after a refusal, for another try. */
  stays?: boolean
}

const goHome = () => navigate('HomeScreen')
/** After an unanswered change, the lists show whether it was made. */
function seeRequests() {
  goHome()
  navigate('TransferRequestStackScreen')
}

/** Changes a money request at the server and shows the outcome. Closing the message leads home, unless the page stays. */
export function useRequestChange() {
  const { run } = useStep()
  return (change: () => Promise<Answer>, { title = '', text, refusal, stays }: Outcomes = {}) =>
    void run(async ({ ask, tell, said }) => {
      await ask(change(), {
        title: refusal,
        onRead(outcome) {
          if (outcome === 'unknown') seeRequests()
          else if (!stays) goHome()
        },
      })
      tell({ icon: 'success', title, text: text ?? said(), onPress: goHome })
    })
}
