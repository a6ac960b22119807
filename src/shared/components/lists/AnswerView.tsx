import type { ReactNode } from 'react'
import type { Answered } from '../../useAnswer'
import { Spinner } from '../motion/Spinner'
import { LostAnswer } from './LostAnswer'

type Props<Data> = {
  answer: Answered<Data>
  /** Keeps the place while the server is asked. */
  waiting?: ReactNode
  children: (data: Data) => ReactNode
}

/** A record of the server's in all its states. `AnswerList` draws lists. */
export function AnswerView<Data>({
  answer,
  waiting = <Spinner size="large" style={{ margin: 'auto' }} />,
  children,
}: Props<Data>) {
  if (answer.data !== undefined) return children(answer.data)
  return answer.isLoading ? waiting : <LostAnswer answer={answer} />
}
