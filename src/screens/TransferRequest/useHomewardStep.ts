import { navigate } from '../../navigation/navigationRef'
import type { Answer } from '../../services/core/answer'
import { useStep } from '../../shared/useStep'

type Words = {
  /** Heads the message. */
  title?: string
  /** In place of what the server says. */
  text?: string
}

/** Has the server change something about a request. What came of it is told, and leads home. */
export function useHomewardStep() {
  const { run } = useStep()
  return (change: () => Promise<Answer>, { title = '', text }: Words = {}) =>
    void run(async ({ ask, tell, said }) => {
      const goHome = () => navigate('HomeScreen')
      await ask(change(), { onRead: goHome })
      tell({ icon: 'success', title, text: text ?? said(), onPress: goHome })
    })
}
