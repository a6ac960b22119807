import type { ReactNode } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'

export type ScrollPageProps<Scroll> = {
  scroll: Scroll
  /** Fixed at the top while the page scrolls under it, except in low windows. Dragging it scrolls the page too. */
  header?: ReactNode
  /** Called when scrolling ends. */
  onRest?: (top: number) => void
  /** Called by pull to refresh, on phones that have a refresh indicator. */
  onPull?: () => void
  /** The height of the header that covers the top of the page. */
  pullBelow?: number
  isRefreshing?: boolean
  /** Scrolling ends at the top or beyond this offset, never between. */
  snap?: number
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

export type ScrolledProps<Scroll> = ViewProps & {
  scroll: Scroll
  /** The scroll offsets to which the values below belong; the values are interpolated between them. */
  at: number[]
  opacity?: number[]
  y?: number[]
  scale?: number[]
  /** In browsers, scrolls the page to its top when the keyboard moves the focus into this view. */
  isAtTop?: boolean
}
