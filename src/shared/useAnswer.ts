import { NavigationContext } from '@react-navigation/core'
import { useCallback, useContext, useEffect, useRef, useState } from 'react'
import { dataOf, type Answer } from '../services/core/answer'
import { onChange, topicsOf, type Topic } from '../services/core/changes'

type Asked<Data> = {
  question: string
  data?: Data
  isLoading: boolean
  /** Why there is no newer data: the server's reason, or an empty text when no answer came. */
  trouble?: string
}

type Options = {
  /** Asks again each time the holder comes back to the screen. */
  onFocus?: boolean
  /** Waits with the question until it makes sense. */
  isReady?: boolean
}

/**
 * What a page shows of the server's: `const cards = useAnswer([status], () => getCards({ status }))`.
 * The question is asked anew when one of its members changes, and only the latest one counts: data
 * never stands under a question that it doesn't answer. After a change that touches it, it is asked
 * again, and old data doesn't outlive a question that fails then. `AnswerList` draws it.
 */
export function useAnswer<Data>(
  question: readonly (string | number | boolean | null | undefined)[],
  ask: () => Promise<Answer<Data>>,
  { onFocus = false, isReady = true }: Options = {},
) {
  const key = JSON.stringify(question)
  const [asked, setAsked] = useState<Asked<Data>>({ question: key, isLoading: isReady })
  const [calls] = useState(() => ({ latest: 0 }))
  const newestAsk = useRef(ask)
  useEffect(() => {
    newestAsk.current = ask
  })

  const shown = useRef<readonly Topic[]>([])
  const read = useCallback(
    async (isOutdated: boolean) => {
      const own = ++calls.latest
      setAsked((before) =>
        before.question === key
          ? { ...before, isLoading: true }
          : { question: key, isLoading: true },
      )
      const call = newestAsk.current()
      shown.current = topicsOf(call)
      const answer = await call
      if (own !== calls.latest) return
      const trouble =
        answer.outcome === 'done' ? undefined : answer.outcome === 'refused' ? answer.message : ''
      setAsked((before) => ({
        question: key,
        isLoading: false,
        trouble,
        data: dataOf(answer) ?? (isOutdated || before.question !== key ? undefined : before.data),
      }))
    },
    [key, calls],
  )
  const load = useCallback(() => read(false), [read])
  useEffect(
    () =>
      onChange((touched) =>
        shown.current.some((topic) => touched.includes(topic)) ? read(true) : undefined,
      ),
    [read],
  )

  useEffect(() => {
    if (isReady) void load()
    return () => void calls.latest++
  }, [isReady, load, calls])

  const screen = useContext(NavigationContext)
  const hasLeft = useRef(false)
  useEffect(() => {
    if (!onFocus || !screen) return
    // It may be drawn for the first time below another screen.
    hasLeft.current ||= !screen.isFocused()
    const stops = [
      screen.addListener('blur', () => (hasLeft.current = true)),
      screen.addListener('focus', () => {
        if (hasLeft.current && isReady) void load()
        hasLeft.current = false
      }),
    ]
    return () => stops.forEach((stop) => stop())
  }, [onFocus, screen, isReady, load])

  const { data, isLoading, trouble } =
    asked.question === key ? asked : { data: undefined, isLoading: isReady, trouble: undefined }
  return {
    data,
    isLoading,
    trouble,
    reload: load,
    /** Lays a change over the data that the server has already accepted. */
    change: (update: (data: Data) => Data) =>
      setAsked((before) =>
        before.data === undefined ? before : { ...before, data: update(before.data) },
      ),
  }
}

export type AnswerOf<Data> = ReturnType<typeof useAnswer<Data>>

/** What is drawn of it. */
export type Answered<Data> = Omit<AnswerOf<Data>, 'change'>

/** Data in hand, for what draws an answer. */
export const answered = <Data>(data: Data): Answered<Data> => ({
  data,
  isLoading: false,
  trouble: undefined,
  reload: async () => {},
})
