import { useContext } from 'react'
import { navigate } from '../../navigation/navigationRef'
import type { Answer } from '../../services/core/answer'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'

type Words = {
  /** Heads the message. */
  title?: string
  /** In place of what the server says. */
  text?: string
}

/** Has the server change something about a request. The message that it did leads home. */
export function useHomewardStep() {
  const { run } = useStep()
  const { say } = useContext(MessageContext)
  return (change: () => Promise<Answer>, { title = '', text }: Words = {}) =>
    void run(async ({ wait, ask }) => {
      const answer = await wait(change())
      await ask(Promise.resolve(answer))
      const said = answer.outcome === 'done' ? answer.message : ''
      return () =>
        say({ icon: 'success', title, text: text ?? said, onPress: () => navigate('HomeScreen') })
    })
}
