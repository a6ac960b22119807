import type { HostInstance } from 'react-native'
import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME, type DoubleTaps } from './types'

type Tap = {
  x: number
  y: number
  /** When the finger touched the screen, by the system's clock. The client may be too busy to notice at once. */
  time: number
  control: HostInstance | null
  look?: string
}

const MARK = 'since '
let blockedUntil = 0
let last: Tap = { x: 0, y: 0, time: -Infinity, control: null }

const parentOf = (view: HostInstance) => view.parentElement as HostInstance | null

/** The control that a touched view belongs to. */
function controlOf(touched: HostInstance) {
  let view: HostInstance | null = touched
  while (view && !view.id.startsWith(MARK)) view = parentOf(view)
  return view
}

function covers(view: HostInstance, x: number, y: number): boolean {
  const { left, right, top, bottom, width } = view.getBoundingClientRect()
  const parent = parentOf(view)
  // A link within a text has no frame of its own.
  if (!width && parent) return covers(parent, x, y)
  return left <= x && x <= right && top <= y && y <= bottom
}

/** Whether a tap hits something else than the last one, which has just come to lie there. */
function hitsNewcomer({ time, control, look }: Tap) {
  if (!control) return false
  const isDouble = time < last.time + DOUBLE_TAP_TIME
  const isNew = performance.now() < parseFloat(control.id.slice(MARK.length)) + DOUBLE_TAP_TIME
  if (!isDouble && !isNew) return false
  if (control === last.control) return look !== last.look
  return last.control?.isConnected === false || covers(control, last.x, last.y)
}

export const doubleTaps: DoubleTaps = {
  block() {
    blockedUntil = performance.now() + DOUBLE_TAP_TIME
  },
  mark: (since, look) => ({ id: `${MARK}${since} ${JSON.stringify(look)}` }),
  viewProps: {
    onStartShouldSetResponderCapture({ target, nativeEvent }) {
      const { pageX: x, pageY: y, timestamp: time } = nativeEvent
      const control = controlOf(target as HostInstance)
      const look = control ? control.id + control.textContent : undefined
      const tap = { x, y, time, control, look }
      const isNear =
        Math.abs(x - last.x) < DOUBLE_TAP_DISTANCE && Math.abs(y - last.y) < DOUBLE_TAP_DISTANCE
      const isIgnored = isNear && (performance.now() < blockedUntil || hitsNewcomer(tap))
      if (!isIgnored) last = tap
      return isIgnored
    },
  },
}
