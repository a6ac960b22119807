import type { ViewProps } from 'react-native'

/**
 * Ignores a tap near the last one if something else has just come to lie where that one was: it was meant for what
 * lay there before. A control that shows something else since the last tap does something else, or would undo what
 * that tap did, so its second tap is ignored too.
 *
 * A control that only changes when an answer comes, long after the tap, needs another `key` then.
 */
export type DoubleTaps = {
  /** Ignores all taps near the last one for a moment. Pages and pop-ups do it when they open and close. */
  block(): void
  /**
   * Props of a control. They tell since when it has been there, by `performance.now`, and what it shows apart from
   * its text.
   */
  mark(since: number, look?: unknown): object
  /** Props of the view around the whole client. */
  viewProps: Pick<ViewProps, 'onStartShouldSetResponderCapture'>
}

/** How long taps are ignored, in milliseconds. */
export const DOUBLE_TAP_TIME = 400
/** How near a tap must be to the last one to be ignored, in points on each axis. */
export const DOUBLE_TAP_DISTANCE = 40
