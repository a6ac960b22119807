import type { ViewProps } from 'react-native'

/**
 * Ignores a tap near the last one if something else has just come to lie where that one was: it was meant for what
 * lay there before. The same goes for a control that looks different since the last tap: it does something else
 * now, or would undo what that tap did.
 *
 * A control that changes only when an answer comes, long after the tap, needs another `key` from then on.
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
  viewProps: Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onTouchEndCapture'>
}

/**
 * How long after a tap, and after the appearance of a page, a pop-up or a control, another tap is ignored, in
 * milliseconds. Nobody reacts to what is new sooner, and four presses of a toggle in a second are meant.
 */
export const DOUBLE_TAP_TIME = 240
/** How near a tap must be to the last one to be ignored, in points on each axis. */
export const DOUBLE_TAP_DISTANCE = 40
