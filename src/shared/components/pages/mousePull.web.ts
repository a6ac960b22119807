type Pull = {
  /** Hears of every step of the way. */
  onMove?: (step: number) => void
  /** Hears of the whole way when the button is let go. */
  onEnd?: (way: number) => void
}

/** Less than this is a press whose hand was not quite still. */
const SLACK = 6

const swallow = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

/** Lets a mouse pull a row sideways, which it could not move otherwise. */
export function onMousePull(row: HTMLElement, { onMove, onEnd }: Pull) {
  function start(down: PointerEvent) {
    if (down.pointerType !== 'mouse' || down.button !== 0) return
    const pull = new AbortController()
    const whilePulled = { signal: pull.signal }
    let last = down.clientX
    let isPulled = false

    const move = ({ clientX }: PointerEvent) => {
      isPulled ||= Math.abs(clientX - down.clientX) > SLACK
      if (!isPulled) return
      onMove?.(clientX - last)
      last = clientX
    }
    const end = () => {
      pull.abort()
      if (!isPulled) return
      onEnd?.(last - down.clientX)
      // The browser takes the same for a press of what lay under the mouse.
      row.addEventListener('click', swallow, { capture: true })
      setTimeout(() => row.removeEventListener('click', swallow, { capture: true }))
    }
    addEventListener('pointermove', move, whilePulled)
    addEventListener('pointerup', end, whilePulled)
    addEventListener('pointercancel', end, whilePulled)
  }
  row.addEventListener('pointerdown', start)
  return () => row.removeEventListener('pointerdown', start)
}
