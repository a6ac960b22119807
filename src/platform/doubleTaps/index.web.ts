import { DOUBLE_TAP_DISTANCE, DOUBLE_TAP_TIME, type DoubleTaps } from './types'

type Tap = { place: MouseEvent; time: number; control?: HTMLElement; look?: string }

/** When a finger or the mouse last pressed or let go. The client may be too busy to notice at once. */
let touchedAt = 0
let blockedUntil = 0
let last: Tap | undefined
let isIgnored = false

const controlAt = ({ clientX, clientY }: MouseEvent) =>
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

/** Whether a tap hits something else than the last one, which has just come to lie there. */
function hitsNewcomer(event: MouseEvent, at: number) {
  if (!last) return false
  const { place, time, control, look } = last
  const isNear =
    Math.abs(event.clientX - place.clientX) < DOUBLE_TAP_DISTANCE &&
    Math.abs(event.clientY - place.clientY) < DOUBLE_TAP_DISTANCE
  if (!isNear) return false
  if (at < blockedUntil) return true
  const now = controlAt(place)
  const since = Number(now?.dataset.target ?? 0)
  if (at >= Math.max(time, since) + DOUBLE_TAP_TIME) return false
  return now !== control || (now === controlAt(event) && lookOf(now) !== look)
}

if (typeof document !== 'undefined') {
  for (const type of ['pointerdown', 'pointerup'] as const)
    addEventListener(type, (event) => (touchedAt = event.timeStamp), true)
  // A finger's tap sends it right before the click, and a swipe doesn't.
  addEventListener(
    'mousedown',
    (event) => {
      // The earlier one is the time of this tap. While the client is busy, `touchedAt` may already be that of the
      // next tap, and in Safari `timeStamp` is the time at which the client gets the event.
      const time = Math.min(event.timeStamp, touchedAt)
      isIgnored = hitsNewcomer(event, time)
      // An ignored tap must not blur the focused field either.
      if (isIgnored) return event.preventDefault()
      const control = controlAt(event)
      last = { place: event, time, control, look: lookOf(control) }
    },
    true,
  )
  addEventListener(
    'click',
    (event) => {
      // Keyboards and screen readers press without a place.
      if (!isIgnored || !event.detail) return
      isIgnored = false
      event.preventDefault()
      event.stopImmediatePropagation()
    },
    true,
  )
}

export const doubleTaps: DoubleTaps = {
  block() {
    blockedUntil = performance.now() + DOUBLE_TAP_TIME
  },
  // A style in the page's HTML enlarges the touch targets of small controls, which it finds by this attribute.
  mark: (since) => ({ dataSet: { target: since } }),
  viewProps: {},
}
