import { navigate } from '../../navigation/navigationRef'
import type { Answer } from '../../services/core/answer'
import { useStep } from '../../shared/useStep'

type Words = {
  /** Heads the message. */
  title?: string
  /** In place of what the server says. */
  text?: string
}

const goHome = () => navigate('HomeScreen')
/** Whether a change without an answer was made shows in the lists. */
function seeRequests() {
  goHome()
  navigate('TransferRequestStackScreen')
}

/** Has the server change something about a request. What came of it is told, and leads home. */
export function useHomewardStep() {
  const { run } = useStep()
  return (change: () => Promise<Answer>, { title = '', text }: Words = {}) =>
    void run(async ({ ask, tell, said }) => {
      await ask(change(), {
        onRead: (outcome) => (outcome === 'unknown' ? seeRequests() : goHome()),
      })
      tell({ icon: 'success', title, text: text ?? said(), onPress: goHome })
    })
}
