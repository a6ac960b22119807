import type { ReactNode } from 'react'

export type OverlayProps = {
  /** The pop-up's name for screen readers. */
  label?: string
  /** Order among pop-ups that are open together: the highest is on top and has the focus. */
  layer: number
  /** False while the closing animation runs: the pop-up ignores all input and has given the focus back. */
  active: boolean
  /** Called when the back button or Escape is pressed. */
  onBack(): void
  children: ReactNode
}
