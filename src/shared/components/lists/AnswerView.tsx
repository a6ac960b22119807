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
  /** Data that has nothing to show. While it is loaded again, `waiting` is drawn instead. */
  isEmpty?: boolean
  /** Further buttons below "Retry" when there is no data. */
  alternatives?: ReactNode
  children: (data: Data) => ReactNode
}

/** Draws an answer, a placeholder while it loads, or why it failed with a retry. For lists see `AnswerList`. */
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
