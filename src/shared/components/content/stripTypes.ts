import type { ReactNode } from 'react'

export type StripProps = {
  gap?: number
  /** The index of the child to scroll to. */
  shown?: number
  children: ReactNode
}
