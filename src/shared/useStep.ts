import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState } from 'react'
import { LoadingContext } from './components/motion/LoadingProvider'
import { MessageContext } from './components/popups/MessageProvider'
import { listPageOf } from './listPages'
import { stepsOf } from './steps'

/**
 * One step that moves no money: `run(async ({ ask }) => { const bill = await ask(findBill()); … })`.
 * While it runs the app shows that it waits, and no second one starts. A lost answer is told. Leaving
 * the screen leaves the step, unless it changes something at the server: then it goes on to its end,
 * and the holder hears of the outcome wherever they are by then.
 */
export function useStep() {
  const { loading, startWaiting } = useContext(LoadingContext)
  const { say } = useContext(MessageContext)
  const screen = useContext(NavigationContext)
  const [isBusy, setBusy] = useState(false)
  const [next, setNext] = useState<{ follow: () => void }>()
  const [{ run, leave }] = useState(() =>
    stepsOf({ say, startWaiting, setBusy, listPageOf, follow: (follow) => setNext({ follow }) }),
  )
  useEffect(() => leave, [leave])
  useEffect(() => screen?.addListener('blur', leave), [screen, leave])

  // No keyboard opens under the overlay: what follows has to come after it.
  useEffect(() => {
    if (!next || loading.show) return
    setNext(undefined)
    next.follow()
  }, [next, loading.show])

  return { isBusy, run, leave }
}
