import type { ViewProps } from 'react-native'

/**
 * Ignores the second tap of an accidental double tap when the first one has changed the screen, so that it
 * doesn't press a control that has just appeared under the finger.
 */
export type DoubleTaps = {
  /** Call it when a screen or a pop-up opens or closes: taps near the last one are ignored for a moment. */
  block(): void
  /** Props of the view around the whole client. */
  viewProps: Pick<ViewProps, 'onStartShouldSetResponderCapture'>
}

/** How long taps are ignored, in milliseconds. */
export const DOUBLE_TAP_TIME = 400
/** How near a tap must be to the last one to be ignored, in points on each axis. */
export const DOUBLE_TAP_DISTANCE = 40
