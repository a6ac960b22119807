import type { ViewProps } from 'react-native'

/**
 * A finger often comes down twice. The second press is meant for what was there at the first one, never
 * for what has come into its place.
 */
export type DoubleTaps = {
  /** Something opens or goes: for a moment, presses where the last one was count for nothing. */
  block(): void
  /** For the view around the whole client. */
  viewProps: Pick<ViewProps, 'onStartShouldSetResponderCapture'>
}

/** Milliseconds: the two presses of a double tap lie closer together. */
export const DOUBLE_TAP_TIME = 400
/** How far apart a finger may come down twice, in each direction. */
export const DOUBLE_TAP_DISTANCE = 40
