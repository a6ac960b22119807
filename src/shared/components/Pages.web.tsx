/*
 * Lays pages side by side in a scrolling element of the browser and lets other views move along
 * with it. `Pages` tells each scroll offset to the listeners in `moves`, and every `Following`
 * writes its own styles from it, with no render between. Offsets are counted in pages here, not in
 * pixels.
 */
import { Children, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { listeners } from '../../utils/listeners'
import { between } from '../between'
import { isMotionReduced } from '../motion'
import { onMousePull } from './mousePull'
import type { FollowingProps, Pages as AnyPages, PagesProps } from './pagesTypes'

type PagesHere = AnyPages & {
  row: { current: HTMLDivElement | null }
  moves: ReturnType<typeof listeners<number>>
}

/**
 * 600 pixels in a row 400 wide give 1.5. A row without a width gives 0 / 0, which is NaN and
 * becomes 0.
 */
const offsetOf = (row: HTMLElement) => row.scrollLeft / row.clientWidth || 0

export function usePages(): PagesHere {
  const row = useRef<HTMLDivElement>(null)
  const [moves] = useState(() => listeners<number>())
  return {
    row,
    moves,
    // Rounds down, but forgives an offset just short of a page: 0.995 counts as page 1. Before the
    // row is drawn the answer is 0.
    current: () => (row.current ? Math.floor(offsetOf(row.current) + 0.01) : 0),
    go: (page, isAtOnce = isMotionReduced()) =>
      row.current?.scrollTo({
        left: page * row.current.clientWidth,
        behavior: isAtOnce ? 'instant' : 'smooth',
      }),
  }
}

/** The pages run from left to right in both languages. */
export function Pages({ pages, onRest, children }: PagesProps<PagesHere>) {
  const { row, moves } = pages
  const rest = useEffectEvent(() => row.current && onRest?.(Math.round(offsetOf(row.current))))
  // A positive `way` leads to the page before and a negative one to the page after: from offset
  // 1.2, a `way` of 30 gives 1 - 1, page 0.
  const turn = useEffectEvent((way: number) =>
    pages.go(Math.round(offsetOf(row.current!)) - Math.sign(way)),
  )
  // `rest` and `turn` are effect events, so they see the newest `onRest` and `pages` while the
  // listeners stay attached.
  useEffect(() => {
    const element = row.current!
    const stopPulling = onMousePull(element, { onEnd: (way) => turn(way) })
    const move = () => moves.tell(offsetOf(element))
    element.addEventListener('scroll', move, { passive: true })
    element.addEventListener('scrollend', rest)
    return () => {
      stopPulling()
      element.removeEventListener('scroll', move)
      element.removeEventListener('scrollend', rest)
    }
  }, [row, moves])
  return (
    <div
      ref={row}
      dir="ltr"
      // For the arrow keys, which turn the pages.
      tabIndex={0}
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        overflowX: 'auto',
        overflowY: 'hidden',
        // Up and down it belongs to the page around it.
        overscrollBehaviorX: 'contain',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
        userSelect: 'none',
      }}
    >
      {Children.map(children, (page) => (
        <div
          style={{
            flex: '0 0 100%',
            display: 'flex',
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
          }}
        >
          {page}
        </div>
      ))}
    </div>
  )
}

/** A view that follows the pages without being drawn anew. */
export function Following({
  pages: { row, moves },
  at,
  opacity = [1],
  x = [0],
  y = [0],
  scale = [1],
  trails,
  style,
  ...props
}: FollowingProps<PagesHere>) {
  const ref = useRef<HTMLElement>(null)
  const follow = useEffectEvent((offset: number) => {
    // A single value, such as the defaults above, is constant and needs no `at`; a longer list is
    // read between the entries of `at`.
    const value = (values: number[]) =>
      values.length > 1 ? between(at, values, offset) : values[0]
    // Written straight to the element, which is what spares the render. With `trails` the
    // transform takes 100 ms to catch up, while the opacity changes at once.
    Object.assign(ref.current!.style, {
      opacity: value(opacity),
      transform: `translate(${value(x)}px, ${value(y)}px) scale(${value(scale)})`,
      transition: trails ? 'transform 100ms linear' : '',
    })
  })
  useEffect(() => {
    // Places the view before the first scroll event; without this it would stand unstyled until
    // the row moves.
    follow(row.current ? offsetOf(row.current) : 0)
    return moves.add((offset) => follow(offset))
  }, [row, moves])
  return <View {...props} ref={ref as never} style={style} />
}
