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
/** How far a finger moves at least when it swipes, in points. */
const SWIPE_DISTANCE = 10
let blockedUntil = 0
let last: Tap = { x: 0, y: 0, time: -Infinity, control: null }
/** The touch that has begun, unless it is ignored. It becomes the last tap when it ends where it began. */
let current: Tap | undefined

const parentOf = (view: HostInstance) => view.parentElement as HostInstance | null

type Place = { x: number; y: number }

const isNear = (a: Place, b: Place, distance: number) =>
  Math.abs(a.x - b.x) < distance && Math.abs(a.y - b.y) < distance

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
      const isIgnored =
        isNear(last, tap, DOUBLE_TAP_DISTANCE) &&
        (performance.now() < blockedUntil || hitsNewcomer(tap))
      current = isIgnored ? undefined : tap
      return isIgnored
    },
    onTouchEndCapture({ nativeEvent: { pageX: x, pageY: y } }) {
      if (current && isNear(current, { x, y }, SWIPE_DISTANCE)) last = current
    },
  },
}
