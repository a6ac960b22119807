import type { ReactNode } from 'react'
import { LostAnswer } from '../../../shared/components/lists/LostAnswer'
import { Skeleton } from '../../../shared/components/lists/Skeleton'
import type { Answered } from '../../../shared/useAnswer'

type Props<Data> = {
  answer: Answered<Data>
  /** Of what is to come. */
  height: number
  children: (data: Data) => ReactNode
}

/** A part of a page that waits for the server. */
export function AnswerPart<Data>({ answer, height, children }: Props<Data>) {
  const { data, isLoading } = answer
  if (data !== undefined) return children(data)
  return isLoading ? <Skeleton style={{ height, margin: 10 }} /> : <LostAnswer answer={answer} />
}
