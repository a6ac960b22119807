import type { ReactNode } from 'react'

export type StripProps = {
  gap?: number
  /** The index of the child to scroll to. */
  shown?: number
  /** Called when less than a screen's width is left to scroll, to add more children. */
  onEnd?: () => void
  children: ReactNode
}
