import { useEffect, useLayoutEffect, useRef } from 'react'
import { createPortal } from 'react-dom'
import { app } from '../app'
import { rememberFocus, restoreFocus } from '../focus/layers'
import { doubleTaps } from '../doubleTaps'
import type { OverlayProps } from './types'

type Entry = { element: HTMLElement; layer: number; back(): void }
const open: Entry[] = []

const top = () =>
  open.reduce<Entry | undefined>((a, b) => (a && a.layer > b.layer ? a : b), undefined)

/**
 * Makes everything but the topmost pop-up inert for pointer, keyboard and screen readers. A pop-up whose
 * closing animation still runs stays in place, so that taps on it don't reach the elements below.
 */
function blockCoveredElements() {
  const reachable = top()?.element
  for (const child of document.body.children) {
    if (!(child instanceof HTMLElement)) continue
    const isLeaving =
      child.matches('[role=dialog]') && !open.some(({ element }) => element === child)
    child.inert = !isLeaving && !!reachable && child !== reachable
    // For screen readers that don't support `inert`.
    child.ariaHidden = child.inert || isLeaving ? 'true' : null
  }
}

/** A modal window above all screens. */
export function Overlay({ label, layer, active, onBack, children }: OverlayProps) {
  const ref = useRef<HTMLDivElement>(null)
  const back = useRef(onBack)
  useEffect(() => {
    back.current = onBack
  })

  useLayoutEffect(() => {
    const element = ref.current
    if (!active || !element) return
    // A pop-up without a label takes its heading as its accessible name.
    element.ariaLabel ??= element.querySelector('[role=heading]')?.textContent || document.title
    const message = element.querySelector('[id^=message]')
    if (message) element.setAttribute('aria-describedby', message.id)
    const entry = { element, layer, back: () => back.current() }
    doubleTaps.block()
    rememberFocus()
    open.push(entry)
    blockCoveredElements()
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true })
    const stopListening = app.onBack(() => {
      top()?.back()
      return true
    })
    const onKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && top() === entry) entry.back()
    }
    // In the capture phase, since text fields stop the propagation of key events.
    document.addEventListener('keydown', onKey, true)
    return () => {
      doubleTaps.block()
      document.removeEventListener('keydown', onKey, true)
      stopListening()
      open.splice(open.indexOf(entry), 1)
      blockCoveredElements()
      // In a microtask, since React restores the focus itself at the end of this commit.
      queueMicrotask(() => restoreFocus(top()?.element ?? document.querySelector('main')!))
    }
  }, [active, layer])

  return createPortal(
    <div
      ref={ref}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      // React events bubble through portals: without this a click inside would also press the control
      // that opened the pop-up.
      onClick={(event) => event.stopPropagation()}
      style={{
        position: 'fixed',
        inset: 0,
        display: 'flex',
        outline: 'none',
        zIndex: layer,
      }}
    >
      {/* While the closing animation runs, taps end here without an effect. `minWidth` keeps a wide field
          from stretching the pop-up beyond a small screen. */}
      <div inert={!active} style={{ flex: 1, minWidth: 0, display: 'flex' }}>
        {children}
      </div>
    </div>,
    document.body,
  )
}
