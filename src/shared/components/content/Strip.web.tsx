import { useEffect, useRef } from 'react'
import { isMotionReduced } from '../../motion'
import { space } from '../../theme'
import { onMousePull } from '../pages/mousePull'
import type { StripProps } from './stripTypes'

/** A horizontally scrolling row of cards, starting at the start of the line (the right in Arabic). */
export function Strip({ gap = space.m, shown = -1, onEnd, children }: StripProps) {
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
      onScroll={({ currentTarget: { scrollWidth, scrollLeft, clientWidth } }) => {
        // The offset is negative in Arabic.
        if (scrollWidth - Math.abs(scrollLeft) < 2 * clientWidth) onEnd?.()
      }}
      onFocus={({ target, currentTarget: row }) => {
        // Browsers don't scroll to a card that the keyboard reaches while a part of it shows. Not by
        // `scrollIntoView`, which would scroll the page too.
        if (!target.matches(':focus-visible')) return
        const [card, sight] = [target.getBoundingClientRect(), row.getBoundingClientRect()]
        const before = card.left - sight.left - space.xl
        const after = card.right - sight.right + space.xl
        row.scrollLeft += Math.min(before, 0) || Math.max(after, 0)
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
