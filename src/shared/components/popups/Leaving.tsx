import { memo, type ReactNode } from 'react'

type Props = { visible: boolean; children?: ReactNode }

/** Keeps the last content of a pop-up during its closing animation, though the parent has already cleared it. */
export const Leaving = memo(
  ({ children }: Props) => children,
  (before, now) => !now.visible || before.children === now.children,
)
Leaving.displayName = 'Leaving'
