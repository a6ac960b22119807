import type { ViewProps } from 'react-native'

/** A view's offset, scale and opacity relative to its place in the layout. */
export type Place = { opacity?: number; x?: number; y?: number; scale?: number; rotate?: number }

export type MovingProps = ViewProps & {
  /** The view animates to this position whenever it changes. */
  at: Place
  /** The position on mount, from which the view animates. */
  from?: Place
  duration: number
  delay?: number
  onArrive?: () => void
}

export type TurningProps = ViewProps & { /** The duration of one turn. */ duration: number }
