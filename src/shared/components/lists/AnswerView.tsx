import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Answered } from '../../useAnswer'
import { Spinner } from '../motion/Spinner'
import { LostAnswer } from './LostAnswer'
import { Skeleton } from './Skeleton'

type Props<Data> = {
  answer: Answered<Data>
  /** The size of what is to come, whose place is kept. Without it a wheel turns in the middle. */
  waiting?: StyleProp<ViewStyle>
  children: (data: Data) => ReactNode
}

/** A part of a page that waits for the server, in all its states. `AnswerList` draws lists. */
export function AnswerView<Data>({ answer, waiting, children }: Props<Data>) {
  if (answer.data !== undefined) return children(answer.data)
  if (!answer.isLoading) return <LostAnswer answer={answer} />
  return waiting ? (
    <Skeleton style={waiting} />
  ) : (
    <Spinner size="large" style={{ margin: 'auto' }} />
  )
}
