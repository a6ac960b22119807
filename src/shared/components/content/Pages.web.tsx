import { Children, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { isRTL } from '../../../i18n'
import { listeners } from '../../../utils/listeners'
import { interpolate } from '../../interpolate'
import { isMotionReduced } from '../../motion'
import { onMousePull } from '../pages/mousePull'
import type { FollowingProps, PageShare, Pages as AnyPages, PagesProps } from './pagesTypes'

type PagesHere = AnyPages & {
  row: { current: HTMLDivElement | null }
  share: PageShare
  /** -1 if the pages run from right to left. Their scroll offsets are negative then. */
  way: 1 | -1
  offset(): number
}

export function usePages(share: PageShare = 1): PagesHere {
  const row = useRef<HTMLDivElement>(null)
  const [moves] = useState(() => listeners<number>())
  const way = share < 1 && isRTL() ? -1 : 1
  const width = () => (row.current?.clientWidth ?? 0) * share
  const offset = () => ((row.current?.scrollLeft ?? 0) * way) / width() || 0
  return {
    row,
    moves,
    share,
    way,
    offset,
    current: () => Math.floor(offset() + 0.01),
    go: (page, isAtOnce = isMotionReduced()) =>
      row.current?.scrollTo({
        left: page * width() * way,
        behavior: isAtOnce ? 'instant' : 'smooth',
      }),
  }
}

export function Pages({ pages, label, onRest, children }: PagesProps<PagesHere>) {
  const { row, moves, share } = pages
  const rest = useEffectEvent(() => onRest?.(Math.round(pages.offset())))
  const turn = useEffectEvent((pull: number) =>
    pages.go(Math.round(pages.offset()) - Math.sign(pull) * pages.way),
  )
  const move = useEffectEvent(() => moves.tell(pages.offset()))
  useEffect(() => {
    const element = row.current!
    const stopPulling = onMousePull(element, { onEnd: (pull) => turn(pull) })
    const tell = () => move()
    element.addEventListener('scroll', tell, { passive: true })
    element.addEventListener('scrollend', rest)
    return () => {
      stopPulling()
      element.removeEventListener('scroll', tell)
      element.removeEventListener('scrollend', rest)
    }
  }, [row, moves])
  return (
    <div
      ref={row}
      dir={pages.way < 0 ? 'rtl' : 'ltr'}
      role="group"
      aria-label={label}
      // Focusable, so that the arrow keys can turn the pages.
      tabIndex={0}
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        paddingInline: `${(1 - share) * 50}%`,
        overflowX: 'auto',
        overflowY: 'hidden',
        // Vertical scrolling is left to the page around the row.
        overscrollBehaviorX: 'contain',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
        userSelect: 'none',
      }}
    >
      {Children.map(children, (page) => (
        <div
          // The row's `dir` only sets the order of the pages. Their content follows the language.
          dir={isRTL() ? 'rtl' : 'ltr'}
          style={{
            flex: '0 0 100%',
            display: 'flex',
            scrollSnapAlign: 'center',
            scrollSnapStop: 'always',
          }}
        >
          {page}
        </div>
      ))}
    </div>
  )
}

/** A view that moves with the pages without re-rendering. */
export function Following({
  pages,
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
  const { moves } = pages
  const follow = useEffectEvent((offset = pages.offset()) => {
    const value = (values: number[]) =>
      values.length > 1 ? interpolate(at, values, offset) : values[0]
    Object.assign(ref.current!.style, {
      opacity: value(opacity),
      transform: `translate(${value(x)}px, ${value(y)}px) scale(${value(scale)})`,
      transition: trails ? 'transform 100ms linear' : '',
    })
  })
  useEffect(() => {
    follow()
    return moves.add((offset) => follow(offset))
  }, [moves])
  return <View {...props} ref={ref as never} style={style} />
}
