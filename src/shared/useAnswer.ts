import { NavigationContext } from '@react-navigation/core'
import { useCallback, useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Answer, NoData } from '../services/core/answer'
import { onChange, REREAD_TIMEOUT, topicsOf, type Topic } from '../services/core/changes'
import { serverLanguageChanged } from '../services/core/serverLanguageChanged'
import { useShowing } from './listPages'
import { returns } from './returns'
import { questionKey, type StoreCall } from '../store/slices'
import { useAppDispatch, useAppSelector } from '../store/store'
import { withTimeout } from '../utils/withTimeout'

/** A source of data: a service, a list in the store, or a function around them. */
export type Source<Question, Data> = ((
  question: Question,
) => Promise<Answer<Data>> | StoreCall<Data>) & {
  /** The answer in the store. */
  known?: (state: unknown, question: Question) => Data | undefined
  /** Whether the store's answer is older than a change that affects it. */
  isOutdated?: (state: unknown) => boolean
  /** The topics whose changes make the store's answer outdated. Services declare theirs themselves. */
  topics?: () => readonly Topic[]
  /** Asks the server even if the store has the answer. */
  refetch?: (question: Question) => StoreCall<Data>
}

type Asked<Data> = {
  key: string
  data?: Data
  /** The latest answer taken from the store. */
  taken?: Data
  isLoading: boolean
  trouble?: NoData
}

type Options = {
  /** Asks again each time the holder comes back to the screen. */
  onFocus?: boolean
  /** While false, no request is sent, and only data from the store is shown. */
  isReady?: boolean
  /**
   * False if the page uses the data without listing it. After a change whose response was lost, the client
   * leads to a page that lists the data, so that the holder sees whether the change was made.
   */
  isListed?: boolean
}

/**
 * Loads the data that a page shows, from any source:
 *
 *     const cards = useAnswer(getCards, { Status: '0' })      // a service
 *     const billers = useAnswer(fetchBillers)                 // a list that the store keeps
 *     const left = useAnswer(async () => mapAnswer(await getCards(), count))
 *
 * The data loads when the page opens and when the question changes; data of the previous question is never
 * shown. It reloads after a change of its topics. If that takes long or fails, or the holder comes back to the page
 * before its end, the data from before the change is dropped. Data with topics also reloads when the holder has been
 * away, once its page is in sight. `AnswerList` and the pickers take the returned object as it is.
 */
export function useAnswer<Data>(
  source: Source<undefined, Data>,
  question?: undefined,
  options?: Options,
): Answered<Data>
export function useAnswer<Question, Data>(
  source: Source<Question, Data>,
  question: Question,
  options?: Options,
): Answered<Data>
export function useAnswer<Question, Data>(
  source: Source<Question, Data>,
  question: Question,
  { onFocus = false, isReady = true, isListed = true }: Options = {},
): Answered<Data> {
  const key = questionKey(question)
  const [state, setAsked] = useState<Asked<Data>>({ key, isLoading: isReady })
  let asked = state.key === key ? state : { key, isLoading: isReady }

  // Another page may have loaded the same list meanwhile.
  const known = useAppSelector((store) =>
    source.isOutdated?.(store) ? undefined : source.known?.(store, question),
  )
  if (known !== undefined && known !== asked.taken) {
    asked = { ...asked, data: known, taken: known }
    setAsked(asked)
  }

  const dispatch = useAppDispatch()
  // An answer counts unless it was asked for before the data changed, or a later one has come.
  const [calls] = useState(() => ({ first: 0, latest: 0 }))
  const ignoreEarlier = useCallback(() => void (calls.first = calls.latest + 1), [calls])
  const newest = useRef({ source, question })
  useEffect(() => {
    newest.current = { source, question }
  })

  const topics = useRef<readonly Topic[]>([])
  const shown = useCallback(() => newest.current.source.topics?.() ?? topics.current, [])
  useShowing(() => (isListed && isReady ? shown() : []))
  // Set by a change until newer data has come.
  const isOutdated = useRef(false)
  const dropOutdated = useCallback(() => {
    if (isOutdated.current) setAsked(({ key, isLoading, trouble }) => ({ key, isLoading, trouble }))
  }, [])
  const load = useCallback(
    async ({ mustRefetch = false, isQuiet = false } = {}) => {
      const own = ++calls.latest
      setAsked((before) => {
        const last: Partial<Asked<Data>> = before.key === key ? before : {}
        return isQuiet && last.data !== undefined ? before : { ...last, key, isLoading: true }
      })
      const { source, question } = newest.current
      const call = (mustRefetch && source.refetch ? source.refetch : source)(question)
      if (typeof call !== 'function') topics.current = topicsOf(call)
      const answer = await (typeof call === 'function' ? dispatch(call) : call)
      const isDone = answer.outcome === 'done'
      if (own < (isDone ? calls.first : calls.latest)) return
      if (isDone) calls.first = own
      const trouble = answer.outcome === 'done' ? answer.missing : answer
      const isDropped = isOutdated.current
      if (isDone) isOutdated.current = false
      setAsked((before) => {
        const last = before.key === key ? before : undefined
        const kept = isDropped ? undefined : last?.data
        const data = answer.outcome === 'done' ? answer.data : kept
        return { key, data, taken: last?.taken, isLoading: false, trouble }
      })
    },
    [key, calls, dispatch],
  )
  const reload = useCallback(() => load({ mustRefetch: true }), [load])

  useEffect(() => {
    if (!isReady) return
    void load()
    const stops = [
      onChange((touched, isQuiet) => {
        if (!shown().some((topic) => touched.includes(topic))) return
        if (isQuiet) return void load({ mustRefetch: true, isQuiet })
        isOutdated.current = true
        ignoreEarlier()
        return withTimeout(REREAD_TIMEOUT, load({ mustRefetch: true })).catch(dropOutdated)
      }),
      serverLanguageChanged.add(() => {
        ignoreEarlier()
        void load()
      }),
    ]
    return () => {
      stops.forEach((stop) => stop())
      ignoreEarlier()
    }
  }, [isReady, load, shown, ignoreEarlier, dropOutdated])

  const screen = useContext(NavigationContext)
  // The data may have changed while the holder was elsewhere.
  const isOld = useRef(false)
  const readOld = useEffectEvent(() => {
    if (!isOld.current || !isReady || screen?.isFocused() === false) return
    isOld.current = false
    void reload()
  })
  const comeBack = useEffectEvent(() => {
    isOld.current ||= onFocus || !!asked.trouble || shown().length > 0
    readOld()
  })
  useEffect(() => returns.add(() => comeBack()), [])
  useEffect(() => {
    if (!screen) return
    const leave = () => void (isOld.current ||= onFocus)
    // The screen may mount below another one, without the focus.
    if (!screen.isFocused()) leave()
    const stops = [
      screen.addListener('blur', leave),
      screen.addListener('focus', dropOutdated),
      screen.addListener('focus', () => readOld()),
    ]
    return () => stops.forEach((stop) => stop())
  }, [onFocus, screen, dropOutdated])

  const { data, isLoading, trouble } = asked
  return { data, isLoading, trouble, reload }
}

/** A list without parameters. `key` distinguishes it from other lists of the same field. */
export type Fetched<Data> = Source<undefined, Data> & { key?: string }

/** A list together with its parameters: `rows: asking(lookups.idTypes, { NationalityCode, isResident })`. */
export const asking = <Question, Data>(
  source: Source<Question, Data>,
  question: Question,
): Fetched<Data> =>
  Object.assign(() => source(question), {
    key: questionKey(question),
    known: (state: unknown) => source.known?.(state, question),
    isOutdated: source.isOutdated,
    refetch: () => (source.refetch ?? source)(question) as StoreCall<Data>,
  })

/** The state of an answer, for components that draw it. */
export type Answered<Data> = {
  /** Undefined until the server has answered. */
  data: Data | undefined
  isLoading: boolean
  /** Why there is no newer data, or why a part of it is missing: the refusal, or that no answer came. */
  trouble: NoData | undefined
  /** Asks the server again. */
  reload: () => Promise<void>
}

/** Wraps existing data for components that take an answer. */
export const answered = <Data>(data: Data): Answered<Data> => ({
  data,
  isLoading: false,
  trouble: undefined,
  reload: async () => {},
})

/** The rows of a picker: an array or an answer from the server. */
export type Choices<Row> = readonly Row[] | Answered<readonly Row[]>

export const answerOf = <Row>(rows: Choices<Row>) => ('reload' in rows ? rows : answered(rows))

/** Joins two answers that are only useful together. "Retry" asks for what is missing. */
export function bothAnswered<One, Other, Data>(
  one: Answered<One>,
  other: Answered<Other>,
  join: (one: One, other: Other) => Data,
): Answered<Data> {
  const missing = [one, other].filter(({ data }) => data === undefined)
  const asked = missing.length ? missing : [one, other]
  return {
    data: missing.length ? undefined : join(one.data as One, other.data as Other),
    isLoading: asked.some(({ isLoading }) => isLoading),
    trouble: asked.find(({ trouble }) => trouble)?.trouble,
    reload: async () => void (await Promise.all(asked.map(({ reload }) => reload()))),
  }
}

/** One answer for `LostPart` that stands for all that got lost, or undefined if none did. */
export function lostOf(...answers: Answered<unknown>[]) {
  const lost = answers.filter(({ data, isLoading }) => data === undefined && !isLoading)
  const reload = async () => void (await Promise.all(lost.map(({ reload }) => reload())))
  return lost[0] && { data: undefined, trouble: lost[0].trouble, reload }
}

/** Maps the data of an answer, if there is any. */
export const mapAnswered = <Data, Mapped>(
  answer: Answered<Data>,
  map: (data: Data) => Mapped,
): Answered<Mapped> => ({
  ...answer,
  data: answer.data === undefined ? undefined : map(answer.data),
})
