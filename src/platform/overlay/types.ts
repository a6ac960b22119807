import type { ReactNode } from 'react'

export type OverlayProps = {
  /** What a screen reader calls the pop-up. */
  label?: string
  /** Order among pop-ups that are open together; the highest lies on top and has the focus. */
  layer: number
  /** False while the pop-up leaves: it answers nothing any more, and the focus has returned. */
  active: boolean
  /** The back button or Escape was pressed. */
  onBack(): void
  children: ReactNode
}
