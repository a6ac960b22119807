import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'

/** A row of pages as wide as the screen, of which one shows. */
export type Pages = {
  /** The page that shows, or the first of the two while one is pulled. */
  current(): number
  /** Glides to a page, or is there at once. */
  go(page: number, isAtOnce?: boolean): void
}

export type PagesProps<P extends Pages> = {
  pages: P
  /** The page on which the row has come to rest. */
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
