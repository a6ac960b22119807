import { NavigationContext } from '@react-navigation/core'
import { useCallback, useContext, useEffect, useRef, useState } from 'react'
import { LoadingContext } from './components/LoadingProvider'
import { MessageContext } from './components/MessageProvider'
import { noAnswer } from './messages'
import { ANSWER_TIME, inTime } from '../utils/inTime'

/** Waits for an answer of the server's. None comes any more to a step that was left. */
export type Wait = <Answer>(answer: Promise<Answer>) => Promise<Answer>

/** Does the work of a step and gives back what follows, such as the opening of the next screen. */
type Work = (wait: Wait) => Promise<(() => void) | void>

type Options = {
  /** After so many milliseconds the holder may try anew; the newest try counts. */
  patience?: number
  /** The screen itself shows that it waits. */
  isQuiet?: boolean
}

/**
 * One step of a sign-in. While it runs the app shows that it waits, and no second one starts. A lost
 * answer is told. Leaving the screen leaves the step.
 */
export function useStep() {
  const { loading, setLoading } = useContext(LoadingContext)
  const { setMessage } = useContext(MessageContext)
  const screen = useContext(NavigationContext)
  const [isBusy, setBusy] = useState(false)
  const isRunning = useRef(false)
  const latest = useRef(0)

  const show = useCallback(
    (isShown: boolean, isQuiet = false) => {
      isRunning.current = isShown
      setBusy(isShown)
      if (!isQuiet) setLoading({ show: isShown })
    },
    [setLoading],
  )

  const leave = useCallback(() => {
    latest.current++
    if (isRunning.current) show(false)
  }, [show])
  useEffect(() => leave, [leave])
  useEffect(() => screen?.addListener('blur', leave), [screen, leave])

  // No keyboard opens under the overlay: what follows has to come after it.
  const [next, setNext] = useState<{ follow: () => void }>()
  useEffect(() => {
    if (!next || loading.show) return
    setNext(undefined)
    next.follow()
  }, [next, loading.show])

  async function run(work: Work, { patience, isQuiet }: Options = {}) {
    if (isRunning.current) return
    const step = ++latest.current
    const isLeft = () => step !== latest.current
    const wait: Wait = async (answer) => {
      try {
        const result = await inTime(ANSWER_TIME, answer)
        if (!isLeft()) return result
      } catch (error) {
        if (!isLeft()) throw error
      }
      return new Promise<never>(() => {})
    }
    show(true, isQuiet)
    const timer = patience && setTimeout(() => !isLeft() && show(false), patience)
    const follow = await work(wait).catch(() => setMessage(noAnswer()))
    clearTimeout(timer)
    if (isLeft()) return
    if (isRunning.current) show(false, isQuiet)
    if (follow) setNext({ follow })
  }
  return { isBusy, run, leave }
}
