import type { Answer, Refused } from '../services/core/answer'
import { t } from '../i18n'
import { changedBy, onChangeBegun, type Topic } from '../services/core/changes'
import { holderNow } from '../store/store'
import { debugLog } from '../utils/debugLog'
import type { Say } from './components/popups/MessageProvider'
import { brokenStep, maybeDone, noAnswer } from './messages'

/**
 * Waits for an answer from the server. If the step was cancelled, or its holder has signed out, the
 * promise never settles.
 */
export type Wait = <Answer>(answer: Promise<Answer>) => Promise<Answer>

/**
 * Waits for a call and returns its data. If the call was refused or got no answer, the step ends with a
 * message: a refusal shows its reason under `title`, or calls `onRefused` instead.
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
    /** Says what to do after a change without an answer that no page shows. */
    advice?: string
  },
) => Promise<Data>

/** Does the work of a step and returns a function for what follows, such as opening the next screen. */
export type Work = (tools: {
  ask: Ask
  wait: Wait
  /** Shows a message, whatever page is open by then. On another page its button only closes it. */
  tell: Say
  /** The server's message for the last successful change. */
  said: () => string
  /** Aborted when the step is left. */
  signal: AbortSignal
}) => Promise<(() => void) | void>

type StepOptions = {
  /** After this many milliseconds the holder can start again. Only the newest run counts. */
  patience?: number
  /** What the step is about. Starting again with the same waits for the step that still runs. */
  about?: string
  /** Shows no overlay, because the screen has its own loading indicator. */
  isQuiet?: boolean
}

type Page = {
  say: Say
  /** Shows the loading overlay until the returned function is called. */
  startWaiting: (leave?: () => void) => () => void
  setBusy: (isBusy: boolean) => void
  follow: (next: () => void) => void
  /** The nearest open page that lists one of the topics that a change affected. */
  listPageOf: (topics: readonly Topic[]) => { isInSight: boolean; open: () => void } | undefined
}

type Step = {
  /** Undefined once the work is done. */
  about?: string
  isLeft: boolean
  /** Something changes at the server: the step goes on to its end, whatever page is open by then. */
  isBinding: boolean
  stopWaiting: () => void
  /** Stops listening for changes: later ones belong to other steps. */
  stopListening: () => void
  leaving: AbortController
  timer?: ReturnType<typeof setTimeout>
}

/** Ends a step whose error was already shown. */
class AlreadyReported extends Error {}

/** Runs the steps of one page, one at a time. Components use it through `useStep`. */
export function stepsOf({ say, startWaiting, setBusy, follow, listPageOf }: Page) {
  let running: Step | undefined
  let latest: Step | undefined

  function end(step: Step) {
    step.stopWaiting()
    step.stopListening()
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

  async function run(work: Work, { patience, about, isQuiet }: StepOptions = {}) {
    if (running) return
    const cover = (step: Step) => {
      running = latest = step
      setBusy(true)
      if (!isQuiet) step.stopWaiting = startWaiting(leave)
      if (patience) step.timer = setTimeout(() => !step.isBinding && end(step), patience)
    }
    if (about && about === latest?.about && !latest.isLeft) return cover(latest)
    leave()
    const step: Step = {
      about,
      isLeft: false,
      isBinding: false,
      stopWaiting: () => {},
      stopListening: onChangeBegun(() => bind()),
      leaving: new AbortController(),
    }
    cover(step)

    const { walletId } = holderNow()
    let latestChange: Answer | undefined
    let touched: Topic | undefined
    let isReported = false
    /** The holder has signed out since: the next one must neither get nor read what this step does. */
    const isOfOther = () => !!walletId && holderNow().walletId !== walletId
    const tell: Say = (message) => {
      isReported = true
      if (isOfOther()) return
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
      // An overlay without "Cancel" replaces this one: cancelling would look as if it undid the change.
      const stopBefore = step.stopWaiting
      step.stopWaiting = startWaiting()
      stopBefore()
    }
    const isOver = () => isOfOther() || (step.isLeft && !step.isBinding)
    const wait: Wait = async (answer) => {
      const changed = changedBy(answer)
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
      if (running === step) end(step)
      return new Promise<never>(() => {})
    }
    const ask: Ask = async (call, { title = '', onRefused, onRead, advice } = {}) => {
      const answer = await wait(call)
      if (answer.outcome === 'done') return answer.data
      if (answer.outcome === 'refused' && answer.isTold) {
        isReported = true
        throw new AlreadyReported()
      }
      const { outcome } = answer
      let onPress = onRead && (() => onRead(outcome))
      if (outcome === 'unknown') {
        const page = listPageOf(changedBy(call) ?? [])
        if (page) onPress = page.isInSight ? undefined : page.open
        tell({ ...(step.isBinding ? maybeDone(advice) : noAnswer()), onPress })
      } else if (onRefused && !step.isLeft) onRefused(answer)
      else tell({ icon: 'error', title, text: answer.message, onPress })
      throw new AlreadyReported()
    }

    const next = await work({
      ask,
      wait,
      tell,
      said: () => (latestChange?.outcome === 'done' ? latestChange.message : ''),
      signal: step.leaving.signal,
    }).catch((error: unknown) => {
      if (error instanceof AlreadyReported) return
      // An error in the client must not be reported as a lost connection.
      debugLog(String((error as Error)?.stack ?? error))
      tell(brokenStep())
    })
    clearTimeout(step.timer)
    step.about = undefined
    end(step)
    if (!step.isLeft) return next && follow(next)
    if (isReported || !latestChange) return
    // The page that would have shown the result was left, so show it here.
    if (latestChange.outcome === 'unknown') tell(maybeDone())
    else if (latestChange.outcome === 'refused') tell({ icon: 'error', text: latestChange.message })
    else {
      const text = touched ? t(`General.Changed.${touched}`) : latestChange.message
      if (text) tell({ icon: 'success', title: t('General.Success'), text })
    }
  }
  return { run, leave }
}
