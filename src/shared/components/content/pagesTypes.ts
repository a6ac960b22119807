import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import type { listeners } from '../../../utils/listeners'

/**
 * The page's share of the row's width. Narrower pages show their neighbours at the sides, and such a
 * row follows the reading direction; full-width pages run from left to right in both languages.
 */
export type PageShare = number

/** A horizontal pager with one centred page. */
export type Pages = {
  /** The visible page, or the first of the two visible ones during a swipe. */
  current(): number
  /** Scrolls to a page, animated or at once. */
  go(page: number, isAtOnce?: boolean): void
  /** Called with each scroll offset, counted in pages. */
  moves: ReturnType<typeof listeners<number>>
}

export type PagesProps<P extends Pages> = {
  pages: P
  /** The row's name for screen readers. In the browser the row takes the focus, and arrow keys turn its pages. */
  label: string
  /** Called with the page on which scrolling stopped. Android doesn't report it after a jump. */
  onRest?: (page: number) => void
  children: ReactNode
}

export type FollowingProps<P extends Pages> = ViewProps & {
  pages: P
  /** The pages to which the values below belong; the values are interpolated between them. */
  at: number[]
  opacity?: number[]
  x?: number[]
  y?: number[]
  scale?: number[]
  /** Follows the finger with a short delay. */
  trails?: boolean
}
