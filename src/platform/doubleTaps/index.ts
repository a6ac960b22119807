import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME, type DoubleTaps } from './types'

let blockedUntil = 0
let last = { x: 0, y: 0 }

export const doubleTaps: DoubleTaps = {
  block() {
    blockedUntil = performance.now() + DOUBLE_TAP_TIME
  },
  viewProps: {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX: x, pageY: y } }) {
      const isNear =
        Math.abs(x - last.x) < DOUBLE_TAP_DISTANCE && Math.abs(y - last.y) < DOUBLE_TAP_DISTANCE
      last = { x, y }
      return isNear && performance.now() < blockedUntil
    },
  },
}
