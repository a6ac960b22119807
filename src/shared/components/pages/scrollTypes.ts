import type { ReactNode } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'

export type ScrollPageProps<Scroll> = {
  scroll: Scroll
  /** Stays at the top while the rest moves under it. A touch on it moves the page too. */
  header?: ReactNode
  /** Called when it has come to rest. */
  onRest?: (top: number) => void
  /** Lets a pull at the top ask for news, where the phone has a sign for it. */
  onPull?: () => void
  /** How much of the page's top is covered. */
  pullBelow?: number
  isRefreshing?: boolean
  /** It comes to rest at its top, from here on, but never between. */
  snap?: number
  contentStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

export type ScrolledProps<Scroll> = ViewProps & {
  scroll: Scroll
  /** How far the page is scrolled at the values below; between them they change evenly. */
  at: number[]
  opacity?: number[]
  y?: number[]
  scale?: number[]
}
