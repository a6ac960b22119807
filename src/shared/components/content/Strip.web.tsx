import { useEffect, useRef, type ReactNode } from 'react'
import { space } from '../../theme'
import { onMousePull } from '../pages/mousePull'

/** A row of cards that goes on beyond the edge of the screen; it begins where a line does. */
export function Strip({ gap = space.m, children }: { gap?: number; children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const row = ref.current!
    return onMousePull(row, { onMove: (step) => (row.scrollLeft -= step) })
  }, [])
  return (
    <div
      ref={ref}
      style={{
        display: 'flex',
        gap,
        // Keeps the ring around a focused card whole.
        padding: `3px ${space.xl}px`,
        marginBlock: -3,
        overflowX: 'auto',
        overflowY: 'hidden',
        scrollbarWidth: 'none',
        userSelect: 'none',
      }}
    >
      {children}
    </div>
  )
}
