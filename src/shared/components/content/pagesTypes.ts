import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import type { listeners } from '../../../utils/listeners'

/**
 * How much of the row a page takes. One that leaves room shows its neighbours beside it, and such a
 * row runs as people read; whole pages run from left to right in both languages.
 */
export type PageShare = number

/** A row of pages, of which one stands in the middle. */
export type Pages = {
  /** The page that shows, or the first of the two while one is pulled. */
  current(): number
  /** Glides to a page, or is there at once. */
  go(page: number, isAtOnce?: boolean): void
  /** Tells each offset of the row, counted in pages. */
  moves: ReturnType<typeof listeners<number>>
}

export type PagesProps<P extends Pages> = {
  pages: P
  /** In the browser arrow keys turn the pages: what readers call the row when it has the focus. */
  label: string
  /** The page on which the row has come to rest. Android doesn't tell it after a jump. */
  onRest?: (page: number) => void
  children: ReactNode
}

export type FollowingProps<P extends Pages> = ViewProps & {
  pages: P
  /** The pages to which the values below belong; between them they change evenly. */
  at: number[]
  opacity?: number[]
  x?: number[]
  y?: number[]
  scale?: number[]
  /** Comes a little behind the finger. */
  trails?: boolean
}
