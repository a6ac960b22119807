import { useEffect, useRef } from 'react'
import { isMotionReduced } from '../../motion'
import { space } from '../../theme'
import { onMousePull } from '../pages/mousePull'
import type { StripProps } from './stripTypes'

/** A horizontally scrolling row of cards, starting at the start of the line (the right in Arabic). */
export function Strip({ gap = space.m, shown = -1, children }: StripProps) {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const row = ref.current!
    return onMousePull(row, { onMove: (step) => (row.scrollLeft -= step) })
  }, [])
  useEffect(() => {
    const row = ref.current!
    const child = row.children[shown]?.getBoundingClientRect()
    if (!child) return
    const { left, width } = row.getBoundingClientRect()
    row.scrollBy({
      left: child.left + child.width / 2 - left - width / 2,
      behavior: isMotionReduced() ? 'instant' : 'smooth',
    })
  }, [shown])
  return (
    <div
      ref={ref}
      // Browsers don't scroll to a card that the keyboard reaches while a part of it shows.
      onFocus={({ target }) => {
        if (target.matches(':focus-visible'))
          target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
      }}
      style={{
        display: 'flex',
        gap,
        scrollPaddingInline: space.xl,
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
