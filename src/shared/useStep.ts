import { NavigationContext } from '@react-navigation/core'
import { useCallback, useContext, useEffect, useRef, useState } from 'react'
import type { Answer, Refused } from '../services/core/answer'
import { debugLog } from '../utils/debugLog'
import { LoadingContext } from './components/motion/LoadingProvider'
import { MessageContext } from './components/popups/MessageProvider'
import { brokenStep, maybeDone, messageOf, noAnswer } from './messages'

/** Waits for an answer of the server's. None comes any more to a step that was left. */
export type Wait = <Answer>(answer: Promise<Answer>) => Promise<Answer>

/**
 * Waits for what only a done call can give. Otherwise the holder is told and the step ends: a refusal
 * shows its reason under `title`, or does what `onRefused` says.
 */
export type Ask = <Data>(
  answer: Promise<Answer<Data>>,
  refusal?: { title?: string; onRefused?: (refusal: Refused) => void },
) => Promise<Data>

/** Does the work of a step and gives back what follows, such as the opening of the next screen. */
type Work = (tools: { ask: Ask; wait: Wait }) => Promise<(() => void) | void>

type Options = {
  /** After so many milliseconds the holder may try anew; the newest try counts. */
  patience?: number
  /** The screen itself shows that it waits. */
  isQuiet?: boolean
}

/** The holder knows already why the step went no further. */
class Told extends Error {}

/**
 * One step that moves no money: `run(async ({ ask }) => { const bill = await ask(findBill()); … })`.
 * While it runs the app shows that it waits, and no second one starts. A lost answer is told. Leaving
 * the screen leaves the step. A binding one would do harm twice: nobody gets back to its button before
 * the answer.
 */
export function useStep({ isBinding = false } = {}) {
  const { loading, startWaiting } = useContext(LoadingContext)
  const { setMessage } = useContext(MessageContext)
  const screen = useContext(NavigationContext)
  const [isBusy, setBusy] = useState(false)
  const isRunning = useRef(false)
  const stopWaiting = useRef<() => void>(undefined)
  const latest = useRef(0)

  const end = useCallback(() => {
    isRunning.current = false
    setBusy(false)
    stopWaiting.current?.()
    stopWaiting.current = undefined
  }, [])

  const leave = useCallback(() => {
    latest.current++
    if (isRunning.current) end()
  }, [end])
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
        const result = await answer
        if (!isLeft()) return result
      } catch (error) {
        if (!isLeft()) throw error
      }
      return new Promise<never>(() => {})
    }
    const ask: Ask = async (call, { title = '', onRefused } = {}) => {
      const answer = await wait(call)
      if (answer.outcome === 'done') return answer.data
      if (answer.outcome === 'unknown') setMessage(isBinding ? maybeDone() : noAnswer())
      else if (onRefused) onRefused(answer)
      else setMessage(messageOf('error', title, answer.message))
      throw new Told()
    }

    isRunning.current = true
    setBusy(true)
    if (!isQuiet) stopWaiting.current = startWaiting(isBinding ? undefined : leave)
    const timer = patience && setTimeout(() => !isLeft() && end(), patience)
    const follow = await work({ ask, wait }).catch((error: unknown) => {
      if (error instanceof Told) return
      // A fault of the client's own is no lost connection.
      debugLog(String((error as Error)?.stack ?? error))
      setMessage(brokenStep())
    })
    clearTimeout(timer)
    if (isLeft()) return
    if (isRunning.current) end()
    if (follow) setNext({ follow })
  }
  return { isBusy, run, leave }
}
