import { MOMENT, REACH, type Taps } from './types'

let heldUntil = 0
let last = { x: 0, y: 0 }

export const taps: Taps = {
  hold() {
    heldUntil = performance.now() + MOMENT
  },
  guard: {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX: x, pageY: y } }) {
      const isNear = Math.abs(x - last.x) < REACH && Math.abs(y - last.y) < REACH
      last = { x, y }
      return isNear && performance.now() < heldUntil
    },
  },
}
