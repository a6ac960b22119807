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
 * Everything but the topmost pop-up is out of reach: for the pointer, the keyboard and readers. One that
 * is still on its way out keeps the taps that hit it from what lies beneath.
 */
function blockCoveredElements() {
  const reachable = top()?.element
  for (const child of document.body.children) {
    if (!(child instanceof HTMLElement)) continue
    const isLeaving =
      child.matches('[role=dialog]') && !open.some(({ element }) => element === child)
    child.inert = !isLeaving && !!reachable && child !== reachable
    // Also for readers that don't know `inert`.
    child.ariaHidden = child.inert || isLeaving ? 'true' : null
  }
}

/** A window above all screens. */
export function Overlay({ label, layer, active, onBack, children }: OverlayProps) {
  const ref = useRef<HTMLDivElement>(null)
  const back = useRef(onBack)
  useEffect(() => {
    back.current = onBack
  })

  useLayoutEffect(() => {
    const element = ref.current
    if (!active || !element) return
    // A pop-up without a name is called by its heading.
    element.ariaLabel ??= element.querySelector('[role=heading]')?.textContent || document.title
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
    // On its way down: text fields keep their keys to themselves.
    document.addEventListener('keydown', onKey, true)
    return () => {
      doubleTaps.block()
      document.removeEventListener('keydown', onKey, true)
      stopListening()
      open.splice(open.indexOf(entry), 1)
      blockCoveredElements()
      // Later, since React itself restores the focus at the end of this drawing.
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
      // A press inside must not reach the control that the pop-up belongs to.
      onClick={(event) => event.stopPropagation()}
      style={{
        position: 'fixed',
        inset: 0,
        display: 'flex',
        outline: 'none',
        zIndex: layer,
      }}
    >
      {/* On its way out it still takes the taps, but does nothing with them. A wide field must not
          stretch it beyond a small phone. */}
      <div inert={!active} style={{ flex: 1, minWidth: 0, display: 'flex' }}>
        {children}
      </div>
    </div>,
    document.body,
  )
}
