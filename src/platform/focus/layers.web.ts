/** The page or the pop-up that an element stands in. */
const layerOf = (element: Element) => element.closest<HTMLElement>('body > *')

/** What has the focus in a page or a pop-up as soon as no other one covers it. */
const pendingFocus = new WeakMap<Element, HTMLElement>()

/** Beneath a pop-up an element can't take the focus, and has it once that has gone. */
export function giveFocus(element: HTMLElement, options?: FocusOptions) {
  const layer = layerOf(element)
  if (layer?.inert) pendingFocus.set(layer, element)
  else element.focus(options)
}

/** What has the focus in an element, or will have it once no pop-up covers that. */
export function focusedIn(element: Element) {
  const layer = layerOf(element)
  const focused = layer?.inert ? pendingFocus.get(layer) : document.activeElement
  return focused instanceof HTMLElement && element.contains(focused) ? focused : undefined
}

/** A pop-up is about to cover everything: what has the focus gets it back later. */
export function rememberFocus() {
  const { activeElement } = document
  const layer = activeElement && layerOf(activeElement)
  if (layer) pendingFocus.set(layer, activeElement as HTMLElement)
}

/** Nothing covers a page or a pop-up any more. */
export function restoreFocus(layer: HTMLElement) {
  const element = pendingFocus.get(layer)
  pendingFocus.delete(layer)
  // Unless another control was chosen by now.
  if (!layer.contains(document.activeElement))
    (element?.isConnected ? element : layer).focus({ preventScroll: true })
}
