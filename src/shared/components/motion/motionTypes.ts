import type { ViewProps } from 'react-native'

/** Where and how a view stands, against its own place in the layout. */
export type Place = { opacity?: number; x?: number; y?: number; scale?: number; rotate?: number }

export type MovingProps = ViewProps & {
  /** The view eases to here whenever this changes. */
  at: Place
  /** Where it comes from when it is first drawn. */
  from?: Place
  duration: number
  delay?: number
  onArrive?: () => void
}

export type TurningProps = ViewProps & { /** Time of one turn. */ duration: number }
