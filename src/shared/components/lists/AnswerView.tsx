import { isValidElement, type ReactElement, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Answered } from '../../useAnswer'
import { Spinner } from '../motion/Spinner'
import { LostAnswer } from './LostAnswer'
import { Skeleton } from './Skeleton'

type Props<Data> = {
  answer: Answered<Data>
  /** Drawn while the answer loads: an element, or the size of a skeleton. By default a spinner. */
  waiting?: ReactElement | StyleProp<ViewStyle>
  /** Whether the data has nothing to show, like an empty list. While it reloads, `waiting` is drawn instead. */
  isEmpty?: boolean
  /** Further buttons below "Retry" when there is no data. */
  alternatives?: ReactNode
  children: (data: Data) => ReactNode
}

/**
 * Draws a request's data, a placeholder while it loads, or the error with a retry button. Use `AnswerList` for
 * lists.
 */
export function AnswerView<Data>({
  answer,
  waiting,
  isEmpty,
  alternatives,
  children,
}: Props<Data>) {
  if (answer.data !== undefined && !(isEmpty && answer.isLoading)) return children(answer.data)
  if (!answer.isLoading) return <LostAnswer answer={answer}>{alternatives}</LostAnswer>
  if (isValidElement(waiting)) return waiting
  return waiting ? (
    <Skeleton style={waiting} />
  ) : (
    <Spinner size="large" style={{ margin: 'auto' }} />
  )
}
