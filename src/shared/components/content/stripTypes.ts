import type { ReactNode } from 'react'

export type StripProps = {
  gap?: number
  /** The index of the child that is brought into sight. */
  shown?: number
  children: ReactNode
}
