type Pull = {
  /** Called with the distance during the drag. */
  onMove?: (step: number) => void
  /** Called with the whole distance when the mouse button is released. */
  onEnd?: (distance: number) => void
}

/** A drag up to this distance counts as a click. */
const CLICK_TOLERANCE = 6

const suppress = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

/** Lets the mouse drag a row sideways, as a finger does. */
export function onMousePull(row: HTMLElement, { onMove, onEnd }: Pull) {
  function start(down: PointerEvent) {
    if (down.pointerType !== 'mouse' || down.button !== 0) return
    const pull = new AbortController()
    const whilePulled = { signal: pull.signal }
    let last = down.clientX
    let isPulled = false

    const move = ({ clientX }: PointerEvent) => {
      isPulled ||= Math.abs(clientX - down.clientX) > CLICK_TOLERANCE
      if (!isPulled) return
      onMove?.(clientX - last)
      last = clientX
    }
    const end = () => {
      pull.abort()
      if (!isPulled) return
      onEnd?.(last - down.clientX)
      // The browser also fires a click on the element under the mouse; suppress it.
      row.addEventListener('click', suppress, { capture: true })
      setTimeout(() => row.removeEventListener('click', suppress, { capture: true }))
    }
    addEventListener('pointermove', move, whilePulled)
    addEventListener('pointerup', end, whilePulled)
    addEventListener('pointercancel', end, whilePulled)
  }
  row.addEventListener('pointerdown', start)
  return () => row.removeEventListener('pointerdown', start)
}
