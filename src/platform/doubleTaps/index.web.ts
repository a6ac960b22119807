import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME, type DoubleTaps } from './types'

type Place = Pick<MouseEvent, 'clientX' | 'clientY'>

/** `time` is when the finger touched the screen. The client may be too busy to notice at once. */
let last: { place: Place; time: number; control?: HTMLElement; look?: string } | undefined
let shield: HTMLElement | undefined
let timer: ReturnType<typeof setTimeout> | undefined

const controlAt = ({ clientX, clientY }: Place) =>
  document
    .elementFromPoint(clientX, clientY)
    ?.closest<HTMLElement>('[data-target],[role=link],a,input,textarea') ?? undefined

const lookOf = (control?: Element) =>
  control &&
  [
    control.innerHTML,
    control.ariaPressed,
    control.ariaExpanded,
    (control as HTMLInputElement).checked,
  ].join()

/** Remembers what a tap is about to press. */
function remember(event: MouseEvent) {
  // Keyboards and screen readers press without a place.
  if (!event.detail || event.target === shield) return
  const control = controlAt(event)
  last = { place: event, time: event.timeStamp, control, look: lookOf(control) }
}

/** Ignores a tap if something else has just come to lie where the last one was. */
function check(event: PointerEvent) {
  if (!last || event.target === shield) return
  const { place, time, control, look } = last
  const isNear =
    Math.abs(event.clientX - place.clientX) < DOUBLE_TAP_DISTANCE &&
    Math.abs(event.clientY - place.clientY) < DOUBLE_TAP_DISTANCE
  if (!isNear) return
  const now = controlAt(place)
  const since = Math.max(time, Number(now?.dataset.target ?? 0))
  if (event.timeStamp > since + DOUBLE_TAP_TIME) return
  if (now === control && (now !== controlAt(event) || lookOf(now) === look)) return
  // The click that belongs to this event hits the shield.
  doubleTaps.block()
  event.preventDefault()
}

if (typeof document !== 'undefined') {
  addEventListener('click', remember, true)
  addEventListener('pointerdown', check, true)
}

export const doubleTaps: DoubleTaps = {
  block() {
    if (!last) return
    const { clientX, clientY } = last.place
    shield ??= document.createElement('div')
    // A blocked tap must not blur the focused field either.
    shield.onmousedown = (event) => event.preventDefault()
    shield.style.cssText =
      `position:fixed;z-index:99;left:${clientX - DOUBLE_TAP_DISTANCE}px;top:${clientY - DOUBLE_TAP_DISTANCE}px;` +
      `width:${2 * DOUBLE_TAP_DISTANCE}px;height:${2 * DOUBLE_TAP_DISTANCE}px`
    // Outside the body, whose children become inert when a pop-up opens.
    document.documentElement.append(shield)
    clearTimeout(timer)
    timer = setTimeout(() => shield?.remove(), DOUBLE_TAP_TIME)
  },
  // A style in the page's HTML enlarges the touch targets of small controls, which it finds by this attribute.
  mark: (since) => ({ dataSet: { target: since } }),
  viewProps: {},
}
