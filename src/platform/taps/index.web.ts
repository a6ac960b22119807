import { MOMENT, REACH, type Taps } from './types'

let last: PointerEvent | undefined
let pane: HTMLElement | undefined
let timer: ReturnType<typeof setTimeout> | undefined

if (typeof document !== 'undefined')
  addEventListener('pointerdown', (event) => (last = event), true)

export const taps: Taps = {
  hold() {
    if (!last) return
    pane ??= document.createElement('div')
    // Nor do they take the focus from a field.
    pane.onmousedown = (event) => event.preventDefault()
    pane.style.cssText =
      `position:fixed;z-index:99;left:${last.clientX - REACH}px;top:${last.clientY - REACH}px;` +
      `width:${2 * REACH}px;height:${2 * REACH}px`
    // Beside the page's body, where pop-ups put each other out of reach.
    document.documentElement.append(pane)
    clearTimeout(timer)
    timer = setTimeout(() => pane?.remove(), MOMENT)
  },
  guard: {},
}
