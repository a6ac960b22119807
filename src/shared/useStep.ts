import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState } from 'react'
import { LoadingContext } from './components/motion/LoadingProvider'
import { MessageContext } from './components/popups/MessageProvider'
import { listPageOf } from './listPages'
import { stepsOf } from './steps'

/**
 * One step that moves no money: `run(async ({ ask }) => { const bill = await ask(findBill()); … })`.
 * While the step runs, the app shows the loading overlay and no second step starts. A lost answer shows a
 * message. Leaving the screen cancels the step, unless it changes something at the server: then it
 * continues, and the outcome is shown on whatever page is open by then.
 */
export function useStep() {
  const { isWaiting, startWaiting } = useContext(LoadingContext)
  const { say } = useContext(MessageContext)
  const screen = useContext(NavigationContext)
  const [isBusy, setBusy] = useState(false)
  const [next, setNext] = useState<{ follow: () => void }>()
  const [{ run, leave }] = useState(() =>
    stepsOf({ say, startWaiting, setBusy, listPageOf, follow: (follow) => setNext({ follow }) }),
  )
  useEffect(() => leave, [leave])
  useEffect(() => screen?.addListener('blur', leave), [screen, leave])

  // The next action may focus a field, and no keyboard opens under the overlay: wait until it is gone.
  useEffect(() => {
    if (!next || isWaiting) return
    setNext(undefined)
    next.follow()
  }, [next, isWaiting])

  return { isBusy, run, leave }
}
