import type { Answer, Refused } from '../services/core/answer'
import { isChange } from '../services/core/changes'
import { holderNow } from '../store/store'
import { debugLog } from '../utils/debugLog'
import type { Say } from './components/popups/MessageProvider'
import { brokenStep, maybeDone, noAnswer } from './messages'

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

/**
 * Does the work of a step and gives back what follows, such as the opening of the next screen. What it
 * tells on another page than its own has a button that only closes it.
 */
export type Work = (tools: { ask: Ask; wait: Wait; tell: Say }) => Promise<(() => void) | void>

export type StepOptions = {
  /** After so many milliseconds the holder may try anew; the newest try counts. */
  patience?: number
  /** The screen itself shows that it waits. */
  isQuiet?: boolean
}

type Page = {
  say: Say
  /** Covers the app until the function that it gives back is called. */
  startWaiting: (leave?: () => void) => () => void
  setBusy: (isBusy: boolean) => void
  follow: (next: () => void) => void
}

type Step = {
  isLeft: boolean
  /** Something changes at the server: the step goes on to its end, whatever page is open by then. */
  isBinding: boolean
  stopWaiting: () => void
}

/** The holder knows already why the step went no further. */
class Told extends Error {}

/** The steps of one page, one at a time. Components take them with `useStep`. */
export function stepsOf({ say, startWaiting, setBusy, follow }: Page) {
  let running: Step | undefined
  let latest: Step | undefined

  function end(step: Step) {
    step.stopWaiting()
    if (running !== step) return
    running = undefined
    setBusy(false)
  }

  function leave() {
    if (!latest) return
    latest.isLeft = true
    if (!latest.isBinding) end(latest)
  }

  async function run(work: Work, { patience, isQuiet }: StepOptions = {}) {
    if (running) return
    if (latest) latest.isLeft = true
    const step: Step = { isLeft: false, isBinding: false, stopWaiting: () => {} }
    running = latest = step
    setBusy(true)
    if (!isQuiet) step.stopWaiting = startWaiting(leave)

    const { walletId } = holderNow()
    /** What the server said of a change that it did. */
    let said = ''
    const tell: Say = (message) => {
      said = ''
      const now = holderNow().walletId
      // What became of one holder's change is no business of the next.
      if (walletId && now && now !== walletId) return
      say(step.isLeft ? { ...message, onPress: undefined, other: undefined } : message)
    }
    const bind = () => {
      if (step.isBinding) return
      step.isBinding = true
      if (isQuiet) return
      // Leaving would look as if it undid the change.
      const stopBefore = step.stopWaiting
      step.stopWaiting = startWaiting()
      stopBefore()
    }
    const isOver = () => step.isLeft && !step.isBinding
    const wait: Wait = async (answer) => {
      if (isChange(answer)) bind()
      try {
        const result = await answer
        if (!isOver()) return result
      } catch (error) {
        if (!isOver()) throw error
      }
      return new Promise<never>(() => {})
    }
    const ask: Ask = async (call, { title = '', onRefused } = {}) => {
      const answer = await wait(call)
      if (answer.outcome === 'done') {
        if (isChange(call)) said = answer.message
        return answer.data
      }
      if (answer.outcome === 'unknown') tell(isChange(call) ? maybeDone() : noAnswer())
      else if (onRefused && !step.isLeft) onRefused(answer)
      else tell({ icon: 'error', title, text: answer.message })
      throw new Told()
    }

    const timer = patience && setTimeout(() => !step.isBinding && end(step), patience)
    const next = await work({ ask, wait, tell }).catch((error: unknown) => {
      if (error instanceof Told) return
      // A fault of the client's own is no lost connection.
      debugLog(String((error as Error)?.stack ?? error))
      tell(brokenStep())
    })
    clearTimeout(timer)
    end(step)
    if (!step.isLeft) return next && follow(next)
    if (said) tell({ icon: 'success', text: said })
  }
  return { run, leave }
}
