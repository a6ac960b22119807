import type { Answer, Refused } from '../services/core/answer'
import { t } from '../i18n'
import { changedBy, onChangeBegun, type Topic } from '../services/core/changes'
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
  otherwise?: {
    title?: string
    onRefused?: (refusal: Refused) => void
    /**
     * Leads on when the holder has read what went wrong. Without it the screen stays for another try,
     * but after a change without an answer: the page that lists what it touched tells what became of
     * it, and a second try would be refused as a repetition. This is for changes that no page lists.
     */
    onRead?: (outcome: 'refused' | 'unknown') => void
  },
) => Promise<Data>

/** Does the work of a step and gives back what follows, such as the opening of the next screen. */
export type Work = (tools: {
  ask: Ask
  wait: Wait
  /** Says it wherever the holder is by then. On another page its button only closes it. */
  tell: Say
  /** The server's own words for the last change that it did. */
  said: () => string
  /** Aborted when the step was left. */
  signal: AbortSignal
}) => Promise<(() => void) | void>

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
  /** The nearest page, on the way back, that lists what a change has touched. */
  listPageOf: (topics: readonly Topic[]) => { isInSight: boolean; open: () => void } | undefined
}

type Step = {
  isLeft: boolean
  /** Something changes at the server: the step goes on to its end, whatever page is open by then. */
  isBinding: boolean
  stopWaiting: () => void
  /** Changes that begin from then on are none of this step's. */
  stopHearing: () => void
  leaving: AbortController
}

/** The holder knows already why the step went no further. */
class Told extends Error {}

/** The steps of one page, one at a time. Components take them with `useStep`. */
export function stepsOf({ say, startWaiting, setBusy, follow, listPageOf }: Page) {
  let running: Step | undefined
  let latest: Step | undefined

  function end(step: Step) {
    step.stopWaiting()
    step.stopHearing()
    if (running !== step) return
    running = undefined
    setBusy(false)
  }

  function leave() {
    if (!latest) return
    latest.isLeft = true
    if (latest.isBinding) return
    latest.leaving.abort()
    end(latest)
  }

  async function run(work: Work, { patience, isQuiet }: StepOptions = {}) {
    if (running) return
    leave()
    const step: Step = {
      isLeft: false,
      isBinding: false,
      stopWaiting: () => {},
      stopHearing: onChangeBegun(() => bind()),
      leaving: new AbortController(),
    }
    running = latest = step
    setBusy(true)
    if (!isQuiet) step.stopWaiting = startWaiting(leave)

    const { walletId } = holderNow()
    let latestChange: Answer | undefined
    let touched: Topic | undefined
    let isTold = false
    const tell: Say = (message) => {
      isTold = true
      const now = holderNow().walletId
      // What became of one holder's change is no business of the next.
      if (walletId && now && now !== walletId) return
      say(
        step.isLeft
          ? { ...message, button: undefined, onPress: undefined, other: undefined }
          : message,
      )
    }
    function bind() {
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
      const changed = changedBy(answer)
      // Also one that began before this step could hear of it.
      if (changed) bind()
      try {
        const result = await answer
        if (changed) {
          latestChange = result as Answer
          touched = changed[0]
        }
        if (!isOver()) return result
      } catch (error) {
        if (!isOver()) throw error
      }
      return new Promise<never>(() => {})
    }
    const ask: Ask = async (call, { title = '', onRefused, onRead } = {}) => {
      const answer = await wait(call)
      if (answer.outcome === 'done') return answer.data
      const { outcome } = answer
      let onPress = onRead && (() => onRead(outcome))
      if (outcome === 'unknown') {
        const page = listPageOf(changedBy(call) ?? [])
        if (page) onPress = page.isInSight ? undefined : page.open
        tell({ ...(step.isBinding ? maybeDone() : noAnswer()), onPress })
      } else if (onRefused && !step.isLeft) onRefused(answer)
      else tell({ icon: 'error', title, text: answer.message, onPress })
      throw new Told()
    }

    const timer = patience && setTimeout(() => !step.isBinding && end(step), patience)
    const next = await work({
      ask,
      wait,
      tell,
      said: () => (latestChange?.outcome === 'done' ? latestChange.message : ''),
      signal: step.leaving.signal,
    }).catch((error: unknown) => {
      if (error instanceof Told) return
      // A fault of the client's own is no lost connection.
      debugLog(String((error as Error)?.stack ?? error))
      tell(brokenStep())
    })
    clearTimeout(timer)
    end(step)
    if (!step.isLeft) return next && follow(next)
    if (isTold || !latestChange) return
    // What the page itself would have shown.
    if (latestChange.outcome === 'unknown') tell(maybeDone())
    else if (latestChange.outcome === 'refused') tell({ icon: 'error', text: latestChange.message })
    else {
      const text = touched ? t(`General.Changed.${touched}`) : latestChange.message
      if (text) tell({ icon: 'success', title: t('General.Success'), text })
    }
  }
  return { run, leave }
}
