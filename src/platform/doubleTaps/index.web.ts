import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME, type DoubleTaps } from './types'

let last: PointerEvent | undefined
let shield: HTMLElement | undefined
let timer: ReturnType<typeof setTimeout> | undefined

if (typeof document !== 'undefined')
  addEventListener('pointerdown', (event) => (last = event), true)

export const doubleTaps: DoubleTaps = {
  block() {
    if (!last) return
    shield ??= document.createElement('div')
    // A blocked tap must not blur the focused field either.
    shield.onmousedown = (event) => event.preventDefault()
    shield.style.cssText =
      `position:fixed;z-index:99;left:${last.clientX - DOUBLE_TAP_DISTANCE}px;top:${last.clientY - DOUBLE_TAP_DISTANCE}px;` +
      `width:${2 * DOUBLE_TAP_DISTANCE}px;height:${2 * DOUBLE_TAP_DISTANCE}px`
    // Outside the body, whose children become inert when a pop-up opens.
    document.documentElement.append(shield)
    clearTimeout(timer)
    timer = setTimeout(() => shield?.remove(), DOUBLE_TAP_TIME)
  },
  viewProps: {},
}
